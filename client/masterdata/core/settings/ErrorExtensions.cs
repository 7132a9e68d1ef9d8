/*
 * Turns the server's error codes into typed names, table rows and yes-or-no answers. Most lookups
 * need the loaded master data; before that they find no row and report nothing, so ToErrorNameType
 * then answers maintenance as well. The maintenance and DLC version checks also work without the
 * tables, by searching the code's text.
 */
namespace MasterData;

public static class ErrorExtensions
{
    /// <summary>A code that the table does not know counts as maintenance.</summary>
    public static ErrorNameType ToErrorNameType(this string? errorCode) =>
        FindWithErrorLog(errorCode)?.NameType ?? ErrorNameType.KorvaneMaintenanceMaintenanceError;

    /// <summary>
    /// With no row found the left side is null, which equals no type, so the answer is false.
    /// </summary>
    public static bool MatchErrorNameType(this string? errorCode, ErrorNameType targetNameType) =>
        FindWithErrorLog(errorCode)?.NameType == targetNameType;

    /// <summary>
    /// Two error names count as maintenance, each with its own text for use before the tables load.
    /// </summary>
    public static bool IsMaintenanceError(this string? errorCode) =>
        Is(errorCode, ErrorNameType.NORSAMAINTENANCE, "NORSA.MAINTENANCE")
        || Is(errorCode, ErrorNameType.KorvaneMaintenanceMaintenanceError, "Korvane.Maintenance.MaintenanceError");

    public static bool IsNotFoundDlcVersionError(this string? errorCode) =>
        Is(errorCode, ErrorNameType.KorvaneVersionSettingNotFoundDlcVersionError, "Korvane.VersionSetting.NotFoundDlcVersionError");

    /// <summary>
    /// Null without a report means the tables are not loaded; a type missing from loaded tables is
    /// reported.
    /// </summary>
    public static ErrorData? ToErrorData(this ErrorNameType errorNameType) => MasterDataHelper.LoadedDataAllOrNull() is { } tables
        ? tables.Error.FirstWith(row => row.NameType, errorNameType)
            ?? DataFault.Report<ErrorData>($"error.xlsxに存在しないNameTypeです。\n=> {errorNameType}")
        : null;

    static ErrorData? FindWithErrorLog(string? errorCode) => MasterDataHelper.LoadedDataAllOrNull() is { } tables
        ? tables.Error.FirstWith(row => row.Name, errorCode)
            ?? DataFault.Report<ErrorData>($"error.xlsxに存在しないエラーコードです。\n=> {errorCode}")
        : null;

    // These errors also answer the requests that come before the pack; then only the code's text can tell.
    static bool Is(string? errorCode, ErrorNameType type, string knownCode) => MasterDataHelper.LoadedDataAllOrNull() is { } tables
        ? tables.Error.Any(row => row.NameType == type && row.Name == errorCode)
        : errorCode?.Contains(knownCode, StringComparison.Ordinal) == true;
}
