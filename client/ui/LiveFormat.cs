using System.Globalization;
using System.Text;

namespace Pellox.Common;

/// <summary>An argument of a text that keeps changing.</summary>
public readonly record struct LiveValue(long Number = 0, TimeSpan? Span = null, string? Words = null)
{
    public static implicit operator LiveValue(long number) => new(Number: number);

    public static implicit operator LiveValue(TimeSpan span) => new(Span: span);

    public static implicit operator LiveValue(string words) => new(Words: words);
}

/// <summary>
/// Fills a format without allocating. The base library's generic way boxes until it has been optimised, which for a clock takes a while.
/// </summary>
public static class LiveFormat
{
    static readonly Dictionary<string, CompositeFormat> Parsed = [];
    static readonly Box[] Boxes = [new(), new(), new(), new()];
    static readonly object[] Arguments = new object[Boxes.Length];
    static readonly char[] Written = new char[256];

    /// <summary>Takes up to four arguments. Shared: good until the next call.</summary>
    public static ReadOnlySpan<char> Write(string format, params ReadOnlySpan<LiveValue> args)
    {
        if (!Parsed.TryGetValue(format, out var parsed))
            Parsed[format] = parsed = CompositeFormat.Parse(format);
        for (var i = 0; i < args.Length; i++)
            (Boxes[i].Value, Arguments[i]) = (args[i], (object?)args[i].Words ?? Boxes[i]);
        ReadOnlySpan<object?> given = Arguments.AsSpan(0, args.Length);
        Written.AsSpan().TryWrite(CultureInfo.InvariantCulture, parsed, out var length, given);
        return Written.AsSpan(0, length);
    }

    sealed class Box : ISpanFormattable
    {
        public LiveValue Value { get; set; }

        public bool TryFormat(Span<char> target, out int length, ReadOnlySpan<char> format, IFormatProvider? provider) =>
            Value.Span is { } span
                ? span.TryFormat(target, out length, format, provider)
                : Value.Number.TryFormat(target, out length, format, provider);

        public string ToString(string? format, IFormatProvider? provider) =>
            Value.Span?.ToString(format, provider) ?? Value.Number.ToString(format, provider);
    }
}
