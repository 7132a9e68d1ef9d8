/*
 * Keeps one list of presents for each tab, which grows as pages are loaded and shrinks as presents
 * are removed. Update and Remove both pick the tab's list and pass the combined result to Keep,
 * which filters, sorts and replaces it as a whole. An invalid tab is reported and changes nothing.
 */
using Korvane.Town.Present;

namespace Korvane.Network.Entities;

/// <summary>The pages of the present box that have been loaded so far.</summary>
public sealed class PresentsEntity : Entity<PresentsEntity>
{
    public PresentsEntity(PresentTabType tab, PresentPresent[] presents, int totalCount) => Update(tab, presents, totalCount);

    public PresentListEntity ImportantPresentList { get; } = new(dropsExpired: false);
    public PresentListEntity NoDeadlinePresentList { get; } = new(dropsExpired: false);
    public PresentListEntity HasDeadlinePresentList { get; } = new(dropsExpired: true);

    public PresentListEntity? GetTabList(PresentTabType tab) => tab switch
    {
        PresentTabType.Important => ImportantPresentList,
        PresentTabType.NoDeadline => NoDeadlinePresentList,
        PresentTabType.HasDeadline => HasDeadlinePresentList,
        _ => DataFault.Report<PresentListEntity>($"Invalid PresentTabType = {tab}"),
    };

    public void Update(PresentTabType tab, PresentPresent[] presents, int totalCount)
    {
        // UnionBy keeps the first of equal ids, so overlapping pages add no duplicates and a
        // present already held stays as it is.
        if (GetTabList(tab) is { } list)
            list.Keep(list.Presents.UnionBy(presents, present => present.id), totalCount);
    }

    public void Remove(PresentTabType tab, int[] presentIds, int totalCount)
    {
        if (GetTabList(tab) is { } list)
            list.Keep(list.Presents.ExceptBy(presentIds, present => present.id), totalCount);
    }

    public sealed class PresentListEntity(bool dropsExpired)
    {
        /// <summary>The newest first.</summary>
        public IReadOnlyList<PresentPresent> Presents { get; private set; } = [];

        /// <summary>The server's count, which may be more than have been loaded.</summary>
        public int TotalCount { get; private set; }

        internal void Keep(IEnumerable<PresentPresent> presents, int totalCount)
        {
            // Expiry is tested only when the list is rebuilt; a present that expires later stays
            // until the next Update or Remove.
            var open = presents.Where(present => !(dropsExpired && present.IsExpired));
            // The id settles the order of presents inserted at the same moment.
            Presents = [.. open.OrderByDescending(present => present.InsertedAt).ThenByDescending(present => present.id)];
            TotalCount = totalCount;
        }
    }
}
