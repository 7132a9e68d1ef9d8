/*
 * Shows one place among the Cup's leaders and opens the holder's profile on a click. Setup may run
 * again with another holder, while the click listener is added once and reads the player field at
 * the time of the click.
 */
namespace Korvane.Town.Live.PvpEx;

/// <summary>One of the week's best so far.</summary>
public sealed class PvpExRanker : Component
{
    public CommonRankingEmblem place = null!;
    public AvatarLargeMask avatarMask = null!;
    public Text nameText = null!;
    public CommonPushButton button = null!;

    PvpExRealtimeTopPlayer? player;

    /// <param name="holder">Null while nobody has that place.</param>
    public void Setup(int ranking, PvpExRealtimeTopPlayer? holder)
    {
        player = holder;
        place.Setup(ranking);
        nameText.Value = holder?.name ?? LocalizationText.Get("cup.nobody");
        // Hidden without an avatar, so that a former holder's picture does not stay.
        avatarMask.Node.SetActive(holder?.SubUnitAvatar is not null);
        if (holder?.SubUnitAvatar is { } avatar)
            avatarMask.Setup(avatar.WearableSubUnitId);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (player is not null)
            this.PushProfile(player.player_id, player.world_id, GameMode.pvp_ex_defense, isFromChat: false);
    });
}
