namespace Korvane.Town.ProduceEarn;

/// <summary>On the Town's broker.</summary>
public readonly record struct ClickRecoverConsumeUnitCellMessage(ProduceEarnUnitModel EarnUnitModel);

/// <summary>A unit that could hand on its token energy. Without a button it only shows the one that was chosen.</summary>
public sealed class RecoverConsumeUnitCell : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public Text nameText = null!;
    public Text tokenIdText = null!;
    public Node goEarnLiteRoot = null!;
    public TokenEnergyGauge tokenEnergyGauge = null!;
    public CommonPushButton? button;

    ProduceEarnUnitModel model = null!;

    public void Setup(ProduceEarnUnitModel model)
    {
        this.model = model;
        avatarThumbnail.Setup(model.AvatarThumbnailModel);
        goEarnLiteRoot.SetActive(model.PlayerUnit.IsLiteAwakened);
        tokenIdText.SetOrHide(model.PlayerUnit.IsLiteAwakened ? null : model.PlayerUnit.character.token_id);
        // What the lamp's number leaves free is only known by now, and differs from row to row.
        nameText.SetPerformerHeading(model.Name);
        tokenEnergyGauge.Setup(model.TokenEnergy);
        button?.SetColor(model.IsSelectable);
    }

    protected override void OnCreated() => button?.OnClickUp.AddListener(() =>
    {
        if (model.IsSelectable)
            TownBroker.Current.Publish(new ClickRecoverConsumeUnitCellMessage(model));
        else if (AvatarThumbnailUtility.CreateUnselectableToastMessage(model.PlayerSubUnitId) is not "" and var reasons)
            this.ShowToast(reasons);
    });
}
