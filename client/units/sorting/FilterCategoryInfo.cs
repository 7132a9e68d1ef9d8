namespace Korvane.Common.Filter;

/// <summary>Gives a panel of a filter sheet one chip for each battle state of its category, and hides it if there is none.</summary>
public sealed class FilterCategoryInfo : Component
{
    public CommonFilterCategory panel = null!;
    public FilterCategory filterCategory;
    public string titleLocalizationKey = "";

    protected override void OnCreated()
    {
        var rows = MasterDataManager.Current.BattleStateFilterSetting.Where(row => row.FilterCategory == filterCategory && row.IsValid);
        (int, string)[] states = [.. rows.Select(row => (BattleStateFilter.ValueOf(row), row.Name))];
        panel.AddCheckBox(states, LocalizationText.Get(titleLocalizationKey));
        Node.SetActive(states is not []);
    }
}
