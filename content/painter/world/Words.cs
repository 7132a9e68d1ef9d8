/*
 * Picks one of two texts by language code; any code but "ja" gives English.
 */
namespace Korvane.Painter;

/// <summary>Something said in both languages.</summary>
public sealed record Words(string English, string Japanese)
{
    public static readonly string[] Languages = ["en", "ja"];

    public string In(string language) => language == "ja" ? Japanese : English;
}
