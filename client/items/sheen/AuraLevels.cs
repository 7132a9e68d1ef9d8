namespace Korvane.Common.Equipment;

/// <summary>Both sheens of a piece; hidden for one without any.</summary>
public sealed class AuraLevels : Component
{
    public AuraLevel aceAura = null!;
    public AuraLevel legendAura = null!;

    /// <summary>Offers to blend, on the row of the sheen that the piece lacks.</summary>
    public bool showUnionButton;

    public void Setup(Parameter parameter)
    {
        var piece = parameter.Model;
        Node.SetActive(piece.IsAura);
        if (!piece.IsAura)
            return;
        aceAura.Setup(Sheen.Ace, piece, showUnionButton);
        legendAura.Setup(Sheen.Legend, piece, showUnionButton);
    }

    public sealed record Parameter(EquipmentEquipment Model);
}

/// <summary>One sheen with its level and what it gives. It is grey on a piece that lacks it.</summary>
public sealed class AuraLevel : Component
{
    public Text level = null!;
    public Text parameterLabel = null!;
    public Text valueText = null!;
    public CommonPushButton? unionButton;

    int playerEquipmentId;

    /// <param name="addedPoints">The value is the one that these would bring; the level stays the present one.</param>
    public void Setup(Sheen sheen, EquipmentEquipment piece, bool offersUnion, int addedPoints = 0)
    {
        playerEquipmentId = piece.player_equipment_id;
        var (isAura, nothing) = (sheen.LevelOf(piece) > 0, LocalizationText.Get("NothingStatus"));
        Node.SetState(States.Grey, !isAura);
        parameterLabel.Set(sheen.LabelFor(piece));
        level.Value = isAura ? LocalizationText.Format("units.level", sheen.LevelOf(piece)) : "";
        valueText.Value = isAura ? sheen.ValueFor(piece, sheen.PointsOf(piece) + addedPoints) : nothing;
        unionButton?.Node.SetActive(offersUnion && !isAura);
    }

    protected override void OnCreated() => unionButton?.OnClickUp.AddListener(() => ViewDirector.Current.Push(
        "CommonEquipmentDialogUnion", new CommonEquipmentDialogUnionProperties { DestinationPlayerEquipmentId = playerEquipmentId }));
}

/// <summary>The points that a material gives.</summary>
public sealed class AuraExps : Component
{
    public Text addAceAuraPointText = null!;
    public Text addLegendAuraPointText = null!;

    public void Setup(AuraMaterial material)
    {
        addAceAuraPointText.Set(material.PointsOf(Sheen.Ace));
        addLegendAuraPointText.Set(material.PointsOf(Sheen.Legend));
    }
}
