namespace Thandry.Services.Core;

/// <summary>Writes numbers into a ring of buffers: a result stays valid until its buffer's turn comes again.</summary>
public struct UnsafeStringConvert(int count)
{
    UnsafeStringBuilder[]? builders = new UnsafeStringBuilder[count];
    int index;

    public ReadOnlySpan<char> ToString(int number, int padZero = 0)
    {
        builders ??= new UnsafeStringBuilder[2];
        ref var builder = ref builders[index = (index + 1) % builders.Length];
        builder.Clear();
        builder.Append(number, padZero);
        return builder.AsSpan();
    }
}
