namespace Korvane.Town.Member;

/// <summary>Anybody's unit at a glance. Its two buttons ask the screen around it for more, through the Town's broker.</summary>
public sealed class MemberStatusInformation : UnitStatusPanel
{
    public Text nameText = null!;
    public CommonPushButton statusDetailButton = null!;
    public CommonPushButton skillDetailButton = null!;

    public void Setup(IPlayerUnit model)
    {
        ShowFigures(model);
        nameText.Value = model.Avatar?.FullName ?? "";
    }

    /// <param name="unit">A place that is not empty.</param>
    public void Setup(TeamUnit unit)
    {
        Setup(unit.PlayerUnit!);
        equipments.Setup(unit.Equipments);
    }

    public void SetEquipments(IReadOnlyList<EquipmentEquipment> models) => equipments.Setup(models);

    protected override void OnCreated()
    {
        statusDetailButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new MemberStatusDetailMessage(StatusTabType.Status)));
        skillDetailButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new MemberSkillDetailMessage()));
    }
}
