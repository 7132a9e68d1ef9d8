namespace MasterData;

public static class LanguageTypeExtensions
{
    /// <summary>What the names of language-dependent files end in.</summary>
    public static string ToResourceSuffix(this LanguageType type) => type switch
    {
        LanguageType.japanese => "ja",
        LanguageType.english => "en",
        _ => DataFault.ReportText($"LanguageType[{type}]は言語ごとのリソースファイル用の接尾が設定されていません"),
    };

    /// <summary>The language as web pages are told it.</summary>
    public static string ToLanguageCode(this LanguageType type)
    {
        if (!Enum.IsDefined(type))
            Log.ErrorOnce($"LanguageType[{type}]は対応する言語コードがありません");
        return type == LanguageType.english ? "en" : "ja";
    }
}
