/*
 * Turns the query of a link into typed dictionary entries and back. Parse splits the pairs,
 * decodes each value and lets its text decide the type; Print sorts the keys and escapes plain
 * texts. Types are not marked, so the text "5" comes back as the number 5.
 */
using System.Net;
using System.Text;

namespace Thandry.Services.View;

/// <summary>The <c>tab=2&amp;ids=[1,2]</c> of a link. It carries 32-bit integers, texts and arrays, nothing else.</summary>
static class QueryString
{
    const string Reserved = "@&;:<>=?\"'/\\!#%+$,{}|^[]`";

    /// <exception cref="ArgumentOutOfRangeException">A key has no value. The pairs before it are set.</exception>
    public static void Parse(string? query, IDictionary<string, object?> into)
    {
        if (string.IsNullOrEmpty(query))
            return;
        // Split before decoding, so that an escaped & or = stays inside its value. Keys stand at
        // even positions; a repeated key keeps its last value.
        var pieces = query.Split('=', '&');
        for (var i = 0; i < pieces.Length; i += 2)
        {
            if (i + 1 == pieces.Length)
                throw new ArgumentOutOfRangeException(nameof(query), query, $"The key {pieces[i]} has no value.");
            into[pieces[i]] = ParseValue(WebUtility.UrlDecode(pieces[i + 1]));
        }
    }

    public static string Print(IDictionary<string, object?> values) => string.Join('&', values
        .OrderBy(pair => pair.Key, System.StringComparer.InvariantCultureIgnoreCase)
        .ThenBy(pair => pair.Key, System.StringComparer.Ordinal)
        .Select(pair => PrintValue(pair.Value) is { } text ? $"{pair.Key}={text}" : null)
        .OfType<string>());

    static object ParseValue(string text)
    {
        if (int.TryParse(text, out var number))
            return number;
        // Empty brackets hold no item to tell a type from, so "[]" stays text.
        if (text is not ['[', .., ']'] || text.Split(['[', ',', ']'], StringSplitOptions.RemoveEmptyEntries) is not [var first, ..] items)
            return text;
        // The first item decides for all: "[1,x,3]" becomes the ints 1 and 3, without x.
        return int.TryParse(first, out _) ? Numbers<int>(items)
            : long.TryParse(first, out _) ? Numbers<long>(items)
            : Array.ConvertAll(items, item => item.Trim());
    }

    static T[] Numbers<T>(string[] items) where T : IParsable<T> =>
        [.. items.Where(item => T.TryParse(item, null, out _)).Select(item => T.Parse(item, null))];

    /// <summary>
    /// The runtime also matches uint[] and enum arrays as int[], hence the exact type check. Null
    /// makes Print omit the pair.
    /// </summary>
    static string? PrintValue(object? value) => value switch
    {
        int number => number.ToString(),
        string text => Escape(text),
        string[] texts => $"[{string.Join(',', texts)}]",
        int[] numbers when numbers.GetType() == typeof(int[]) => $"[{string.Join(',', numbers)}]",
        _ => null,
    };

    /// <summary>
    /// Works on UTF-8 bytes: é becomes %c3%a9.
    /// </summary>
    static string Escape(string text) => string.Concat(Encoding.UTF8.GetBytes(text).Select(code =>
        code == ' ' ? "+" : code is < 0x20 or > 0x7E || Reserved.Contains((char)code) ? $"%{code:x2}" : $"{(char)code}"));
}
