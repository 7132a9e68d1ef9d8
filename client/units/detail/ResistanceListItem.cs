/*
 * Fills a fixed row of icons with a unit's resistance to the states of one display group. The
 * states come from the master data in display order and are matched to the icons by position. A
 * click on an icon publishes a request for that state's tooltip.
 */
namespace Korvane.Town.Member;

/// <summary>How well a unit resists the states of one display group.</summary>
public sealed class ResistanceListItem : Component
{
    public int displayGroupId;
    [Below] public List<ResistanceIcon> icons = [];

    public void Setup(UnitStateResistancePercentage resistance)
    {
        BattleUnitStateData[] states =
            [.. MasterDataManager.Current.BattleUnitState.Where(row => row.DisplayGroupId == displayGroupId)
                .OrderBy(row => row.DisplayOrder)];
        if (states is [])
            Log.Error($"battle_state.xlsx「状態」に存在しないdisplay_group_id({displayGroupId})が指定されました");
        // This is logged without stopping: with 5 states and 3 icons, the last two states are not
        // shown.
        if (icons.Count < states.Length)
            Log.Error($"アイコンの数({icons.Count})がモデル数({states.Length})より少ないです");
        // Spare icons are hidden: with 3 states and 5 icons, the last two go inactive and keep
        // their old contents.
        foreach (var (index, icon) in icons.Index())
        {
            icon.Node.SetActive(index < states.Length);
            if (index < states.Length)
                icon.Setup(resistance, states[index]);
        }
    }
}

public sealed class ResistanceIcon : Component
{
    public UITextureLoader textureLoader = null!;
    public Text nameText = null!;
    public Text resistanceValueText = null!;
    public CommonPushButton tooltipButton = null!;
    public Vector2 tooltipOffset = new(0, 70);

    /// <summary>
    /// Kept for the tooltip, whose listener reads it at the click.
    /// </summary>
    int stateId;

    public void Setup(UnitStateResistancePercentage resistance, BattleUnitStateData state)
    {
        (stateId, nameText.Value) = (state.Id, state.Name);
        textureLoader.Show(PathType.StatusEffectThumbnail, state.ResourceId);
        resistanceValueText.Set(resistance.GetValue(state.Id));
    }

    protected override void OnCreated() => tooltipButton.OnClickUp.AddListener(() =>
        Broker.Default.Publish(new ActiveCommonTooltipMessage(Node, TooltipType.BattleUnitState, stateId, 0, tooltipOffset, false)));
}
