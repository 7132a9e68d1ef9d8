namespace Korvane.Services;

/// <summary>A text that the server sends as it is shown, in both languages.</summary>
public sealed record Words(string English, string Japanese)
{
    public string In(LanguageType language) => language == LanguageType.japanese ? Japanese : English;
}
