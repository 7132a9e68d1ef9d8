/*
 * Draws what the materials of an absorption do: one component for the progress of a sheen, one for
 * a material's picture and one for a slot. RecycleTab calls their Setup methods with the current
 * selection. A clicked slot changes nothing itself but publishes its index, and the tab decides
 * what follows.
 */
using Korvane.Common.Messages;

namespace Korvane.Common.Equipment;

/// <summary>One sheen as it is, and as it would be with more points. It is grey on a piece that lacks it.</summary>
public sealed class RecycleAuraLevel : Component
{
    public AuraLevel auraLevel = null!;
    public Gauge gaugeDefault = null!;
    public Gauge gaugeSelect = null!;
    public Text addAuraLevelText = null!;
    public Text pointsText = null!;

    public void Setup(Sheen sheen, EquipmentEquipment piece, int addedPoints)
    {
        var (level, points) = (sheen.LevelOf(piece), sheen.PointsOf(piece));
        auraLevel.Setup(sheen, piece, offersUnion: true, addedPoints);
        Node.SetState(States.Grey, level == 0);

        // At the top the gauge shows the last step, filled.
        var step = Math.Min(level, sheen.MaxLevel - 1);
        // Progress is measured within one level. If level 2 takes 100 points in all and level 3
        // takes 250, a piece with 130 points has a floor of 100 and needs 150. Adding 70 gives the
        // text values 100 and 150, and gauges of 0.2 and about 0.67.
        var (floor, needed) = (sheen.TotalPointsOf(step), sheen.TotalPointsOf(step + 1) - sheen.TotalPointsOf(step));
        var gained = sheen.LevelAt(points + addedPoints) - level;
        addAuraLevelText.SetOrHide(gained > 0 ? gained : null);
        pointsText.Format(level == sheen.MaxLevel ? needed : points + addedPoints - floor, needed);
        // Once the added points reach a higher level, the gauge of the present points is emptied
        // and only the selected one is left.
        gaugeDefault.Value = gained > 0 ? 0 : (float)(points - floor) / needed;
        gaugeSelect.Value = (float)(points + addedPoints - floor) / needed;
    }
}

/// <summary>A piece or an item, whichever the material is.</summary>
public sealed class AuraMaterialThumbnail : Component
{
    public LeveledEquipmentThumbnail equipmentThumbnail = null!;
    public CommonItemThumbnail itemThumbnail = null!;

    public void Set(AuraMaterial material)
    {
        equipmentThumbnail.Node.SetActive(material.Equipment is not null);
        itemThumbnail.Node.SetActive(material.Equipment is null);
        if (material.Equipment is { } piece)
            equipmentThumbnail.Set(piece);
        else if (material.Item?.ItemData is { } item)
            itemThumbnail.Set(item.ThumbnailId, quantity: 0);
    }
}

/// <summary>A slot of the <see cref="RecycleTab"/>.</summary>
public sealed class RecycleSelectionThumbnail : Component
{
    public AuraMaterialThumbnail thumbnail = null!;
    public CommonPushButton button = null!;

    public int Index { get; private set; }
    public AuraMaterial? Material { get; private set; }

    /// <summary>
    /// Null empties the slot: the state changes and the thumbnail keeps its last content. The index
    /// must be the slot's position in the tab's list, as the tab finds the slot by it.
    /// </summary>
    public void Setup(int index, AuraMaterial? material)
    {
        (Index, Material) = (index, material);
        Node.SetState("filled", material is not null);
        if (material is not null)
            thumbnail.Set(material);
    }

    /// <summary>
    /// The index is read at the click, so the listener follows later calls of Setup.
    /// </summary>
    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new RecycleSelectionThumbnailClickMessage(Index)));
}
