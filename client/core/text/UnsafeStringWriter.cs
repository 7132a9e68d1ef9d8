namespace Thandry.Services.Core;

/// <summary>
/// Writes into a character buffer that is NUL beyond its text, replacing it by a larger one when need be. Each call answers how many
/// characters it wrote; a position outside the buffer writes nothing.
/// </summary>
public static class UnsafeStringWriter
{
    /// <summary>As a length: as much as there is.</summary>
    public const int Rest = int.MinValue;

    const float Epsilon = 1.192093e-07f;
    const int MostDecimals = 6;
    const int LongestNumber = 20;

    /// <summary>Makes room for <paramref name="size"/> characters and a NUL after them.</summary>
    public static void ReallocIfNeeded(ref char[] target, int offset, int size)
    {
        if (offset + size < target.Length)
            return;
        var grown = new char[Math.Max(2 * target.Length, offset + size + 1)];
        target.AsSpan(0, Math.Min(offset, target.Length)).CopyTo(grown);
        target = grown;
    }

    public static int WriteChar(ref char[] target, int offset, char c) => Write(ref target, offset, [c]);

    public static int WriteString(ref char[] target, int offset, string source, int sourceOffset = 0, int sourceLength = Rest) =>
        (uint)sourceOffset < source.Length
            ? Write(ref target, offset, source.AsSpan(sourceOffset, Limit(sourceLength, source.Length - sourceOffset)))
            : 0;

    /// <param name="offset">The end of the text so far.</param>
    public static int InsertString(ref char[] target, int offset, int index, string? source)
    {
        if (source is null || index < 0 || index > offset || offset >= target.Length)
            return 0;
        ReallocIfNeeded(ref target, offset, source.Length);
        target.AsSpan(index..offset).CopyTo(target.AsSpan(index + source.Length));
        source.CopyTo(target.AsSpan(index));
        return source.Length;
    }

    /// <param name="padZero">The least number of digits; the zeros come after the sign.</param>
    public static int WriteInt64(ref char[] target, int offset, long value, int padZero = 0)
    {
        Span<char> digits = stackalloc char[LongestNumber];
        ((ulong)Int128.Abs(value)).TryFormat(digits, out var count);
        ReallocIfNeeded(ref target, offset, 1 + Math.Max(count, padZero));
        var end = offset + (value < 0 ? WriteChar(ref target, offset, '-') : 0);
        end += FillChar(target, end, '0', padZero - count);
        return end + Write(ref target, end, digits[..count]) - offset;
    }

    /// <param name="precision">The number of decimals, cut and not rounded. A negative one drops trailing zeros.</param>
    public static int WriteFloat(ref char[] target, int offset, float value, int precision)
    {
        var end = offset + (value < 0 ? WriteChar(ref target, offset, '-') : 0);
        value = Math.Abs(value);
        var whole = (long)(value + Epsilon);
        end += WriteInt64(ref target, end, whole);
        if (precision == 0)
            return end - offset;

        var decimals = Math.Min(Math.Abs(precision), MostDecimals);
        var fraction = (long)(Math.Pow(10, decimals) * ((double)value - whole + Epsilon));
        end += WriteChar(ref target, end, '.');
        end += WriteInt64(ref target, end, Math.Max(0, fraction), decimals);
        if (precision < 0)
        {
            end += TrimRight(target, end, '0');
            end += TrimRight(target, end, '.');
        }
        return end - offset;
    }

    /// <summary>Stops at the end of the buffer instead of growing it.</summary>
    public static int FillChar(char[] target, int offset, char c, int length = Rest)
    {
        if ((uint)offset >= target.Length)
            return 0;
        length = Limit(length, target.Length - offset);
        target.AsSpan(offset, length).Fill(c);
        return length;
    }

    /// <summary>Answers minus the number of characters taken away before <paramref name="offset"/>.</summary>
    public static int TrimRight(char[] target, int offset, char trim)
    {
        if ((uint)offset >= target.Length)
            return 0;
        var kept = target.AsSpan(0, offset).TrimEnd(trim).Length;
        return -FillChar(target, kept, '\0', offset - kept);
    }

    static int Limit(int length, int available) => length == Rest ? available : Math.Clamp(length, 0, available);

    static int Write(ref char[] target, int offset, ReadOnlySpan<char> text)
    {
        if ((uint)offset >= target.Length)
            return 0;
        ReallocIfNeeded(ref target, offset, text.Length);
        text.CopyTo(target.AsSpan(offset));
        return text.Length;
    }
}
