using System.Globalization;

namespace MasterData;

/// <summary>Texts by key, in the current language. A key without a text gives the empty text.</summary>
public static class LocalizationText
{
    [ThreadStatic] static LanguageType? languageOfThisThread;

    /// <summary>Raised with a client-text key that has no row. The game shows nothing for it; whoever checks the content listens.</summary>
    public static event Action<string>? KeyMissed;

    /// <summary>A client text: from the pack, or from the copy that ships with the program while no pack is loaded.</summary>
    public static string Get(string? key)
    {
        if (string.IsNullOrEmpty(key))
            return "";
        var text = Find(key);
        if (text is null)
            KeyMissed?.Invoke(key);
        return text ?? "";
    }

    public static string Format(string key, params ReadOnlySpan<object?> args) => TryFormat(Get(key), args);

    /// <summary>A pattern that does not fit its arguments gives a warning and the empty text.</summary>
    public static string TryFormat(string? format, params ReadOnlySpan<object?> args)
    {
        try
        {
            for (var place = 0; place < args.Length; place++)
            {
                if (args[place] is string words)
                    format = FullStops.LeaveTo(words, format!, place.ToString(CultureInfo.InvariantCulture));
            }
            return string.Format(CultureInfo.InvariantCulture, format!, args);
        }
        catch (Exception failure) when (failure is FormatException or ArgumentNullException)
        {
            Log.Warning($"例外が発生しました。{failure}");
            return "";
        }
    }

    /// <summary>The numeric pattern of a counter.</summary>
    public static string NumberFormat(string? key) => Get(key) is { Length: > 0 } pattern ? pattern : "#,0";

    /// <summary>A name or description that a game-data row refers to.</summary>
    public static string GetFromObjects(string? key) => key is null ? "" : MasterDataManager.Current.ObjectText(key);

    /// <summary>A name that the server sent: as the key of an object's text, or in the player's language already.</summary>
    public static string FromServer(string words) => MasterDataManager.Current.Translate(words);

    /// <summary>The text whose key the text of <paramref name="formatKey"/> forms from the name.</summary>
    public static string GetByFormedKey(string formatKey, object name) => Get(Format(formatKey, name));

    /// <summary>As <see cref="Get"/>, for a key that may rightly be absent.</summary>
    public static string? Find(string key)
    {
        if (MasterDataHelper.LoadedDataAllOrNull() is { } tables)
            return tables.Localization.TryGetValue(key, out var row) ? InCurrentLanguage(row.japanese, row.english) : null;
        return ShippedTexts.Find(key) is { } text ? InCurrentLanguage(text.Japanese, text.English) : null;
    }

    /// <summary>Reads texts and names in that language, whichever is shown. The local services write their answers with it.</summary>
    public static string In(LanguageType language, Func<string> read)
    {
        (var before, languageOfThisThread) = (languageOfThisThread, language);
        try
        {
            return read();
        }
        finally
        {
            languageOfThisThread = before;
        }
    }

    internal static string InCurrentLanguage(string japanese, string english) =>
        (languageOfThisThread ?? Locale.Current.Language) == LanguageType.english ? english : japanese;
}
