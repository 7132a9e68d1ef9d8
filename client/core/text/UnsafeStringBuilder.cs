/*
 * Collects text in a character array with an end offset, leaving copying, number formatting and
 * growth to UnsafeStringWriter. An append lends the writer a reference to the array and adds the
 * count it answers to the offset, so both stay in step even when the array is replaced. The format
 * methods locate placeholders with FindBracket and send each argument to the append that suits its
 * run-time type. A default instance works too, since its array is made on first use.
 */
using System.Diagnostics.CodeAnalysis;

namespace Thandry.Services.Core;

/// <summary>Builds a text in a buffer that is used again and again. Copies of a builder share the buffer.</summary>
public struct UnsafeStringBuilder(char[] buffer, int offset = 0)
{
    const int FirstCapacity = 64;
    const int TypedPrecision = -6;

    char[]? buffer = buffer;
    int offset = offset;

    /// <summary>
    /// At least one slot, because the writer refuses a position outside the array and so could
    /// never grow an empty one.
    /// </summary>
    public UnsafeStringBuilder(int capacity) : this(new char[Math.Max(1, capacity)]) { }

    /// <summary>Setting a length that the buffer cannot hold starts a blank one.</summary>
    public int Length
    {
        readonly get => offset;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(value);
            // The closing NUL needs a slot of its own, so length 64 does not fit 64 slots and gets
            // a new array of 65.
            if (buffer is null || value >= buffer.Length)
                buffer = new char[value + 1];
            buffer[offset = value] = '\0';
        }
    }

    /// <summary>
    /// Gives out the field itself, not its value, so that the writer can put a larger array in its
    /// place.
    /// </summary>
    [UnscopedRef]
    public ref char[] Buffer
    {
        get
        {
            buffer ??= new char[FirstCapacity];
            return ref buffer!;
        }
    }

    /// <summary>Writing beyond the buffer does nothing.</summary>
    public char this[int index]
    {
        get => Buffer[index];
        set
        {
            if (index < Buffer.Length)
                Buffer[index] = value;
        }
    }

    public static UnsafeStringBuilder Concat(string s1, string s2)
    {
        // One more for the NUL: texts of 3 and 4 characters get 8 slots, and neither append has to
        // grow the array.
        var builder = new UnsafeStringBuilder(s1.Length + s2.Length + 1);
        builder.Append(s1);
        builder.Append(s2);
        return builder;
    }

    /// <summary>The place of the next one-digit placeholder, or -1. Doubled braces are passed over.</summary>
    public static int FindBracket(string format, int begin, out int number)
    {
        number = -1;
        var place = format.IndexOf('{', begin);
        // A placeholder takes three characters, so a brace among the last two is plain text:
        // "ab{1" answers -1 and does not throw.
        if (place < 0 || place >= format.Length - 2)
            return -1;
        if (format[place + 1] == '{')
            return FindBracket(format, place + 2, out number);
        if (format[place + 2] != '}')
            throw new ArgumentException("invalid format");
        number = char.IsAsciiDigit(format[place + 1]) ? format[place + 1] - '0' : throw new ArgumentException("invalid argment number");
        return place;
    }

    /// <summary>
    /// Blanks only the first slot. Older characters remain behind it, but AsSpan stops at the
    /// offset.
    /// </summary>
    public void Clear() => Buffer[offset = 0] = '\0';

    public void Append(object? value) => Append(value?.ToString() ?? "null");

    public void Append(char c) => offset += UnsafeStringWriter.WriteChar(ref Buffer, offset, c);

    public void Append(string text, int sourceOffset = 0, int sourceLength = UnsafeStringWriter.Rest) =>
        offset += UnsafeStringWriter.WriteString(ref Buffer, offset, text, sourceOffset, sourceLength);

    public void Append(long value, int padZero = 0) => offset += UnsafeStringWriter.WriteInt64(ref Buffer, offset, value, padZero);

    public void Append(float value, int precision) => offset += UnsafeStringWriter.WriteFloat(ref Buffer, offset, value, precision);

    public void AppendLine(string text)
    {
        Append(text);
        Append('\n');
    }

    public void Insert(int index, string? text) => offset += UnsafeStringWriter.InsertString(ref Buffer, offset, index, text);

    /// <summary>Appends texts and numbers without boxing them.</summary>
    public void AppendTyped<T>(T value)
    {
        // A null matches no typed case and reaches the default, which writes "null". The negative
        // precision drops trailing zeros, so 2.0 gives "2" and 1.5 gives "1.5".
        switch (value)
        {
            case string text: Append(text); break;
            case char c: Append(c); break;
            case byte number: Append(number); break;
            case short number: Append(number); break;
            case int number: Append(number); break;
            case long number: Append(number); break;
            case float number: Append(number, TypedPrecision); break;
            case double number: Append((float)number, TypedPrecision); break;
            default: Append(value); break;
        }
    }

    /// <summary>
    /// The final 0 is a filler: with a count of 1, a {1} in the format throws before it could be
    /// written.
    /// </summary>
    public void AppendFormat<T>(string format, T a0) => AppendFormat(format, argumentCount: 1, a0, 0);

    public void AppendFormat<T0, T1>(string format, T0 a0, T1 a1) => AppendFormat(format, argumentCount: 2, a0, a1);

    /// <summary>The text without a copy: valid until the builder writes again.</summary>
    public readonly ReadOnlySpan<char> AsSpan() => buffer.AsSpan(0, offset);

    public override readonly string ToString() => new(AsSpan());

    void AppendFormat<T0, T1>(string format, int argumentCount, T0 a0, T1 a1)
    {
        var position = 0;
        while (FindBracket(format, position, out var number) is >= 0 and var place)
        {
            // With "a{0}b{1}", 5 and 'x', the first round writes "a" and 5 and moves to 4, the
            // second writes "b" and 'x' and moves to 8, giving "a5bx". Text written before a bad
            // placeholder stays in the builder when the exception leaves.
            Append(format, position, place - position);
            if (number >= argumentCount)
                throw new ArgumentOutOfRangeException($"argn:{number}");
            if (number == 0)
                AppendTyped(a0);
            else
                AppendTyped(a1);
            position = place + "{0}".Length;
        }
        Append(format, position);
    }
}
