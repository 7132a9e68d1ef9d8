/*
 * Shows the performers to choose from and returns the picked id to the ranking screen.
 * OnLayerAppearOnce collects the candidates, and UpdateList filters, sorts and draws them, again
 * whenever the tools call it. A click on a thumbnail writes its id into the answer and closes the
 * dialog.
 */
using Korvane.Town.Profile;

namespace Korvane.Town.Ranking;

/// <summary>Chooses the performer to rank. Left without a choice, it answers with the one it was given.</summary>
public sealed class TownRankingMemberSelectLayer : ViewLayer<RankingMemberSelectProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonAvatarThumbnailList avatarThumbnailList = null!;
    public SortFilterBar tools = null!;

    SubUnitData[] models = [];

    /// <summary>
    /// The sort number of the tools is cast to this, so the order of the values matters. Anything
    /// but Syllabary sorts by id.
    /// </summary>
    public enum SortType { Id, Syllabary }

    protected override void OnLayerAppearOnce()
    {
        // This same object is changed by a click and handed to OpenUntilClosed, which is why it
        // starts with the given id.
        var answer = new PopRankingMemberSelectProperties { SubUnitId = Properties.SubUnitId };
        var owned = EntityRepository.Get<PlayerUnitEntity>().SubUnits;
        // An owned performer stays in the list even where its region is not enabled, but an
        // invalid one is dropped in either case.
        models = [.. MasterDataManager.Current.SubUnit
            .Where(unit => unit.IsValid && (unit.IsEnabledRegion || owned.Any(own => own.character.unit_id == unit.Id)))];
        tools.Initialize(tools.sortView, UpdateList, filter => Passing(filter).Count(), () => models.Length);
        this.WhileOnTop<AvatarThumbnailClickMessage>(Broker.Default, message =>
        {
            answer.SubUnitId = message.SubUnitId;
            dialog.Close();
        });
        UpdateList();
        this.OpenUntilClosed(dialog, answer);
    }

    IEnumerable<SubUnitData> Passing(FilterData filter) => models.OfWeapons(filter, unit => unit);

    void UpdateList()
    {
        var (passing, isAscending) = (Passing(tools.Filter), tools.Sort.IsAscending);
        var ordered = (SortType)tools.Sort.SortType == SortType.Syllabary
            ? passing.OrderBySortOrder(isAscending, unit => unit.Character?.Phonetic ?? "", ReadingComparer.Instance)
            : passing.OrderBySortOrder(isAscending, unit => unit.Id);
        // Performers with the same reading come with the higher id first, whichever direction is
        // chosen.
        avatarThumbnailList.Setup([.. ordered.ThenByDescending(unit => unit.Id).Select(ThumbnailOf)], models.Length);
    }

    /// <summary>
    /// The mark follows the id the dialog was opened with, as a click changes only the answer.
    /// </summary>
    ThumbnailModel ThumbnailOf(SubUnitData unit) => new(unit.FirstAvatar!)
    {
        AvatarRarity = null,
        SortValue = unit.Character?.Name ?? "",
        SelectInfo = new(isEnable: unit.Id == Properties.SubUnitId),
    };
}
