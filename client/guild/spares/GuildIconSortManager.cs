/*
 * Gives the localized label for each sort type; an undefined value is reported as a data fault,
 * and a null from that report becomes an empty label.
 */
namespace Korvane.Town.Guild;

public static class GuildIconSortManager
{
    public enum SortType { RegistrationDate, Syllabary }

    public static string GetSortLabel(SortType sortType) => sortType switch
    {
        SortType.RegistrationDate => LocalizationText.Get("TownGuildIconSortDialogLayer-04"),
        SortType.Syllabary => LocalizationText.Get("TownGuildIconSortDialogLayer-05"),
        _ => DataFault.Report<string>($"【GuildIconSortManager.SortType】非対応のソート: {sortType}") ?? "",
    };
}
