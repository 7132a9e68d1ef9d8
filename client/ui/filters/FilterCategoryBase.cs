namespace Pellox.Common;

/// <summary>One panel of a filter: values that are switched on and off.</summary>
public interface ICommonFilterCategory
{
    /// <summary>Its place in its dialog.</summary>
    int Index { get; set; }

    /// <param name="updateFilterData">Hears every change that the player makes.</param>
    void Initialize(Action? updateFilterData);

    void Clear();
    void AllSelect();
    void SetIsOn(int[] filterIndexes);
    IEnumerable<int> GetSelectFilter();
}

/// <summary>What both kinds of panel have: All, None, and somebody to tell.</summary>
public abstract class FilterCategoryBase : Component, ICommonFilterCategory
{
    public CommonPushButton allSelectButton = null!;
    public CommonPushButton clearButton = null!;

    Action? updateFilterData;

    public int Index { get; set; }

    public virtual void Initialize(Action? updateFilterData) => this.updateFilterData = updateFilterData;

    public abstract void Clear();

    public abstract void AllSelect();

    public abstract void SetIsOn(int[] filterIndexes);

    public abstract IEnumerable<int> GetSelectFilter();

    public void OnClickClear()
    {
        Clear();
        ReportChange();
    }

    public void OnClickAllSelect()
    {
        AllSelect();
        ReportChange();
    }

    protected void ReportChange() => updateFilterData?.Invoke();

    protected override void OnCreated()
    {
        clearButton.OnClickUp.AddListener(OnClickClear);
        allSelectButton.OnClickUp.AddListener(OnClickAllSelect);
    }
}
