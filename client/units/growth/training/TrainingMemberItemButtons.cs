namespace Korvane.Town.Member.Training;

/// <summary>The menu of ranks. The choice always rests on one that can be used, if there is any.</summary>
public sealed class TrainingMemberItemButtons : Component
{
    [Below] public List<TrainingItemButton> trainingItemButtons = [];
    public CommonPushButtonGroup commonPushButtonGroup = null!;
    public CanvasGroup canvasGroup = null!;

    public TrainingItemButton Current { get => field ?? trainingItemButtons[0]; private set; }
    public TrainingItemModel SelectedItem => Current.SelectedItem;

    /// <param name="isTraining">While a run or its result is on show, items and choice stay as they are, and the others are grey.</param>
    public void Refresh(int subUnitId, Func<ItemType, int, long> possessionOf, bool isTraining)
    {
        foreach (var each in trainingItemButtons)
        {
            if (!isTraining)
                each.UpdateSelectedItem(subUnitId, possessionOf);
            each.UpdatePossession(possessionOf);
        }
        if (!isTraining)
        {
            Current = Current.CanUseItem ? Current : trainingItemButtons.Find(each => each.CanUseItem) ?? trainingItemButtons[0];
            commonPushButtonGroup.UpdateSelectButton(Current.CanUseItem ? Current.button : null);
        }
        canvasGroup.SetTouchable(!isTraining);
        foreach (var each in trainingItemButtons)
            each.button.SetColor(isTraining ? each == Current : each.CanUseItem);
    }

    protected override void OnCreated()
    {
        foreach (var each in trainingItemButtons)
        {
            each.button.IsNotifyChanged = false;
            each.button.OnClickUp.AddListener(() => Choose(each));
        }
    }

    void Choose(TrainingItemButton chosen)
    {
        if (!chosen.CanUseItem)
        {
            chosen.SayWhatIsMissing();
            return;
        }
        Current = chosen;
        TownBroker.Current.Publish(new TrainingItemSelectedMessage());
    }
}
