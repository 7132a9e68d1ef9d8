namespace Pellox.Common;

/// <summary>A panel of a few values, each with its own chip: those of its layout, and those that code adds.</summary>
public sealed class CommonFilterCategory : FilterCategoryBase
{
    [Below] public List<CommonCheckBoxFilter> filterButtons = [];
    [Prototype] public CommonCheckBoxFilter? templateCheckBoxFilter;
    public Text? titleText;

    public void AddCheckBox((int Index, string Label)[] models, string title)
    {
        titleText?.Value = title;
        foreach (var model in models)
        {
            var box = templateCheckBoxFilter!.Copy(templateCheckBoxFilter!.Node.Parent);
            box.Initialize(model);
            filterButtons.Add(box);
        }
    }

    public override void Initialize(Action? updateFilterData)
    {
        base.Initialize(updateFilterData);
        Clear();
        foreach (var box in filterButtons)
        {
            box.Button.OnClickUp.RemoveListener(ReportChange);
            box.Button.OnClickUp.AddListener(ReportChange);
        }
    }

    public override void Clear() => filterButtons.ForEach(static box => box.SetStateOn(false));

    public override void AllSelect() => filterButtons.ForEach(static box => box.SetStateOn(true));

    /// <summary>Switches these on and leaves the others as they are.</summary>
    public override void SetIsOn(int[] filterIndexes)
    {
        foreach (var index in filterIndexes)
            filterButtons.Find(box => box.FilterIndex == index)?.SetStateOn(true);
    }

    public override IEnumerable<int> GetSelectFilter() => filterButtons.Where(box => box.IsOn()).Select(box => box.FilterIndex);
}
