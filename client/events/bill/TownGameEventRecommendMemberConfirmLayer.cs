namespace Korvane.Town.Live.GameEvent;

/// <summary>Asks whether this is to be the Headliner, and says how many points of the Heats would go with them.</summary>
public sealed class TownGameEventRecommendMemberConfirmLayer : ViewLayer<GameEventRecommendMemberConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public UITextureLoader face = null!;
    public Text selectNameText = null!;
    public Text commentText = null!;

    /// <summary>It holds the state "down" when points are lost.</summary>
    public Node finalRoot = null!;

    public Text qualifyingNameText = null!;
    public Text qualifyingPointText = null!;
    public Text inheritedPointText = null!;

    /// <summary>Between the terms the red answer changes the Headliner; before a fight it keeps them.</summary>
    public CommonDialogButton redAnswer = null!;

    public CommonDialogButton otherAnswer = null!;

    protected override void InitializeOnce()
    {
        var (bag, answer) = (Properties, new PopGameEventRecommendMemberConfirmProperties());
        var isChange = bag.ButtonParametersType == RecommendMemberConfirmButtonParametersType.IntervalMemberChangeConfirm;
        face.Show(bag.SelectSubUnitId == 0 ? "" : ResourcePaths.Format(PathType.AvatarThumbnail, bag.SelectSubUnitId));
        selectNameText.Set(bag.SelectCharacterName);
        commentText.Value = LocalizationText.Format(isChange ? "bill.confirm.change" : "bill.confirm.note", bag.InheritPointPercentage);
        finalRoot.SetActive(bag.IsFinalOrInterval && bag.QualifyingBestCharacterPoint > 0);
        finalRoot.SetState("down", bag.IsPointDownColor);
        qualifyingNameText.Set(bag.QualifyingCharacterName);
        qualifyingPointText.Set(bag.QualifyingBestCharacterPoint);
        inheritedPointText.Set(bag.IsPointDownColor ? bag.InheritedQualifyingBestCharacterPoint : bag.QualifyingBestCharacterPoint);
        otherAnswer.Node.SetActive(!isChange);
        dialog.OnClickButton.AddListener(clicked =>
        {
            answer.ClickButtonType = isChange && clicked == redAnswer.ButtonType ? ButtonType.Normal1 : clicked;
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
