/*
 * Draws one crest of the selection grid and passes a tap on to whatever action the latest Setup
 * stored.
 */
namespace Korvane.Town.Guild;

public sealed class GuildSelectIconCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public GuildThumbnail guildThumbnail = null!;
    public CommonBadge badge = null!;

    Action? onSelect;

    public void Setup(int iconId, int backgroundId, bool isSelected, bool isNew, Action onSelect)
    {
        this.onSelect = onSelect;
        guildThumbnail.SetupIcon(iconId, backgroundId);
        button.SetStateOn(isSelected);
        badge.SetActive(isNew);
    }

    /// <summary>
    /// The listener is added once and reads the field at the tap, so repeated Setup calls replace
    /// the action instead of piling up listeners.
    /// </summary>
    protected override void OnCreated() => button.OnClickUp.AddListener(() => onSelect?.Invoke());
}
