using static MasterData.BattleUnitStateSortCategoryType;

namespace Korvane.Town.Battle;

/// <summary>What acts on a unit, in the order in which it is listed. One filter serves all battles.</summary>
public static class AvatarStatusSortFilter
{
    public const string ViewName = "Battle";

    const int KindCategory = 0;
    const int LinkSkillCategory = 1;

    /// <summary>By the numbers of the chips.</summary>
    static readonly BattleUnitStateSortCategoryType[] Kinds = [buff, debuff, condition_up, condition_down, special];

    public static FilterData SavedFilter => ComponentLocator.Get<SortFilterDataManager>().GetFilterData(ViewName);

    /// <summary>States, bonuses, link skills. Under a filter there are no bonuses.</summary>
    public static List<AvatarStatusBase> GetStatusList(FilterData? filterData, Avatar avatar)
    {
        var states = avatar.StatusList.Where(status => status.IsValid).OrderBy(status => status.UnitState.Id);
        var links = avatar.LinkSkillStatusList.OrderBy(status => status.Order);
        if (filterData?.UseFilter() != true)
            return [.. states, .. avatar.BonusStatusList, .. links];

        var kinds = Ticked(KindCategory).Select(index => Kinds.ElementAtOrDefault(index)).ToList();
        return [.. states.Where(state => kinds.Contains(state.SortCategoryType)), .. links.Where(_ => Ticked(LinkSkillCategory) is not [])];

        int[] Ticked(int category) => filterData.Infos.Find(info => info.CategoryIndex == category)?.EnableFilters ?? [];
    }
}
