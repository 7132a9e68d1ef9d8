using System.Globalization;

namespace MasterData;

public static class ResourcePaths
{
    /// <summary>The suffix of language-dependent files in the current language.</summary>
    public static string LanguageSuffix => Locale.Current.Language.ToResourceSuffix();

    /// <summary>The path pattern of an asset kind, or the empty text.</summary>
    public static string Get(PathType pathType) => MasterDataHelper.LoadedDataAllOrNull() is { } tables
        ? tables.ResourcePaths.GetValueOrDefault(pathType)?.Path ?? ""
        : DataFault.ReportText("Missing MasterDataManager.");

    public static string Format(PathType pathType, params ReadOnlySpan<object?> args) =>
        string.Format(CultureInfo.InvariantCulture, Get(pathType), args);
}
