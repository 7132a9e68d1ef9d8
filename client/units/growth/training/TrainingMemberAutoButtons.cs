/*
 * Keeps the chosen type of drill and the number of steps for a skip. Clicks and the slider end in
 * Select, which stores the type and publishes a message; the buttons themselves change only when
 * Refresh is called in response. Refresh also brings the affordable steps, which cap the skip
 * count and the slider.
 */
namespace Korvane.Town.Member.Training;

/// <summary>How to drill. With no button on, it is one step by hand. Its state is named after the chosen type.</summary>
public sealed class TrainingMemberAutoButtons : Component
{
    public TrainingAutoButton normalAuto = null!;
    public TrainingAutoButton quickAuto = null!;
    public TrainingAutoButton skipAuto = null!;
    public CommonPushButton consumptionChangeButton = null!;
    public CommonMiniDialogSlider consumptionChangesDialog = null!;

    /// <summary>The slider, with what keeps clicks from the screen behind it.</summary>
    public Node sliderRoot = null!;

    public CanvasGroup canvasGroup = null!;
    public string consumptionEmptyMessageKey = "TownMemberTrainingDialogLayer-38";

    /// <summary>
    /// Kept from the last Refresh for the slider, which opens on a later click.
    /// </summary>
    long maxExecutableCount;

    public UnitTrainingType SelectedTrainingType { get; private set; } = UnitTrainingType.normal;

    /// <summary>The steps of a skip.</summary>
    public int ExecutedCount { get; private set; }

    /// <param name="affordable">The steps that the chosen item pays for.</param>
    public void Refresh(long affordable, bool isTraining)
    {
        maxExecutableCount = affordable;
        // Lowers the count but never raises it: 30 chosen with means for 12 becomes 12, and stays
        // 12 when the purse grows again.
        ExecutedCount = (int)Math.Min(ExecutedCount, affordable);
        normalAuto.Setup(Constants.NormalAutoExecutedCount, SelectedTrainingType == UnitTrainingType.auto);
        quickAuto.Setup(Constants.QuickAutoExecutedCount, SelectedTrainingType == UnitTrainingType.bulk);
        skipAuto.Setup(ExecutedCount, SelectedTrainingType == UnitTrainingType.skip);
        consumptionChangeButton.SetColor(affordable > 0 && !skipAuto.selectButton.IsLocked);
        canvasGroup.SetTouchable(!isTraining);
        Node.SetState(States.Grey, isTraining);
        Node.SetStateOf(SelectedTrainingType);
    }

    public void ResetExecutedCount() => ExecutedCount = 0;

    protected override void OnCreated()
    {
        foreach (var each in new[] { normalAuto, quickAuto, skipAuto })
        {
            // IsOpen shows the toast itself when the type is locked. Clicking the button that is
            // already on goes back to normal.
            each.selectButton.OnClickUp.Where(_ => each.IsOpen())
                .Subscribe(_ => Select(each.selectButton.IsOn ? UnitTrainingType.normal : each.trainingType)).AddTo(this);
        }
        consumptionChangeButton.OnClickUp.Where(_ => skipAuto.IsOpen()).Subscribe(_ => SetConsumptionChangesDialog()).AddTo(this);
        consumptionChangesDialog.OnClickOkAsObservable.Subscribe(count => CloseSlider(count, UnitTrainingType.skip)).AddTo(this);
        // Closing without OK keeps the type but still takes the count that the slider hands over.
        consumptionChangesDialog.OnClickCloseAsObservable?.Subscribe(count => CloseSlider(count, SelectedTrainingType)).AddTo(this);
    }

    void SetConsumptionChangesDialog()
    {
        if (maxExecutableCount <= 0)
        {
            this.ShowLocalizedToast(consumptionEmptyMessageKey);
            return;
        }
        sliderRoot.SetActive(true);
        var most = (int)Math.Min(maxExecutableCount, Constants.SkipAutoMaxExecutedCount);
        // The slider starts at 1 at the lowest, though ExecutedCount may be 0. With means for 800
        // steps it ends at 500.
        consumptionChangesDialog.Setup(1, most, Math.Max(1, ExecutedCount), ExecutedCount);
    }

    void CloseSlider(int count, UnitTrainingType type)
    {
        // Set before Select, whose message makes listeners read the count.
        ExecutedCount = count;
        sliderRoot.SetActive(false);
        Select(type);
    }

    void Select(UnitTrainingType type)
    {
        SelectedTrainingType = type;
        TownBroker.Current.Publish(new TrainingSelectedAnyAutoMessage());
    }
}
