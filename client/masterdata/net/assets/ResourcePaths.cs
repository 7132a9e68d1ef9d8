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

    /// <summary>
    /// A placeholder such as "{0:of40}" folds any id onto 1 to 40, for kinds that share a stock of pictures. "{0:local}" is the id's file
    /// in the current language.
    /// </summary>
    public static string Format(PathType pathType, params ReadOnlySpan<object?> args) =>
        string.Format(Folding.Instance, Get(pathType), args);

    sealed class Folding : IFormatProvider, ICustomFormatter
    {
        public static readonly Folding Instance = new();

        public object? GetFormat(Type? formatType) => formatType == typeof(ICustomFormatter) ? this : null;

        public string Format(string? format, object? argument, IFormatProvider? provider)
        {
            var invariant = CultureInfo.InvariantCulture;
            if (format is "local")
                return $"{argument}_{LanguageSuffix}";
            if (format is not ['o', 'f', .. var digits] || !int.TryParse(digits, out var count) || count < 1)
                return (argument as IFormattable)?.ToString(format, invariant) ?? $"{argument}";

            // Hundreds only tell the kind of an id, so performer 105 gets the fifth picture, which is theirs.
            var id = ulong.TryParse($"{argument}", out var number) ? (int)(number % 100) : $"{argument}".Sum(letter => letter);
            return ((id + count - 1) % count + 1).ToString(invariant);
        }
    }
}
