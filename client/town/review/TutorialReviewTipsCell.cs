namespace Pellox.Town;

public sealed class TutorialReviewTipsCell : InfiniteGridCell
{
    public CommonPushButton button = null!;

    TutorialTipsType tutorialTipsType;

    public void UpdateCell(TutorialReviewTips tips)
    {
        tutorialTipsType = tips.TutorialTipsType;
        Node.SetStateOf(tutorialTipsType);
        button.LabelText = tips.DisplayName;
        button.IsInteractable = tips.IsOpen;
    }

    public void OnPlay() => ViewDirector.Current
        .Push("TutorialTipsDialog", new TutorialTipsDialogProperties { TipsType = tutorialTipsType, IsCommon = true });

    protected override void OnCreated() => button.OnClickUp.AddListener(OnPlay);
}
