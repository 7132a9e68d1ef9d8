using System.Text;

namespace Thandry.Services.Core;

/// <summary>Ordinal comparisons and searches.</summary>
public static class UnsafeStringUtils
{
    /// <summary>Whether the shorter text begins the longer one, whichever of the two it is.</summary>
    public static bool CustomStartsWith(this string a, string b) => a.AsSpan().StartsWith(b) || b.AsSpan().StartsWith(a);

    /// <summary>Whether the shorter text ends the longer one, whichever of the two it is.</summary>
    public static bool CustomEndsWith(this string a, string b) => a.AsSpan().EndsWith(b) || b.AsSpan().EndsWith(a);

    public static int IndexOf(string haystack, string needle)
    {
        ArgumentNullException.ThrowIfNull(haystack);
        ArgumentNullException.ThrowIfNull(needle);
        return haystack.IndexOf(needle, StringComparison.Ordinal);
    }

    /// <summary>Decodes into a buffer of the <see cref="UnsafeStringPool"/>, which is filled up with spaces.</summary>
    public static char[] ToUTF8String(byte[] bytes, int offset, int count)
    {
        var source = bytes.AsSpan(offset, count);
        var buffer = UnsafeStringPool.Borrow(count);
        buffer.AsSpan(Encoding.UTF8.GetChars(source, buffer)).Fill(' ');
        return buffer;
    }
}
