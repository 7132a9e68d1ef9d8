/*
 * Loads a player's icon, frame and badge, and turns a click into that player's card or an
 * empty-slot callback. SetupProfile is the full path: it stores the player, then runs the icon,
 * frame and badge steps. The other setup methods leave the stored player alone. A click reads the
 * player and game mode stored at that moment, so ClearInfo changes what a click does without
 * changing a picture.
 */
namespace Pellox.Common;

/// <summary>A player's icon in its border. A click opens that player's card.</summary>
public sealed class ProfileThumbnail : Component
{
    public const int EmptyWorldId = 0;

    public UITextureLoader playerIcon = null!;
    public UITextureLoader playerIconFrame = null!;
    public CommonPushButton? profileButton;

    /// <summary>Shown on the borders that glitter.</summary>
    public Node? glitter;

    /// <summary>Marks last week's best duellists.</summary>
    public Icon? pvpExBadgeImage;

    public List<PvpExBadgeSprite> pvpExBadgeSprites = [];

    IOtherPlayerProfile? player;
    GameMode gameMode;

    public CommonPushButton? Button => profileButton;
    public Action? OnClickEmpty { get; set; }
    public bool IsFromChat { get; set; }
    /// <summary>
    /// No player, an NPC, a missing id or world 0 all count as empty. A player with a valid id but
    /// world 0 therefore gets no button from SetupProfile.
    /// </summary>
    public bool IsEmptyPlayer => player is null or { IsNpc: true } or { PlayerId: null or "" } or { WorldId: EmptyWorldId };

    static PlayerPlayer Myself => EntityRepository.Get<PlayerEntity>().Player;

    public void SetupMyIcon(GameMode gameMode = GameMode.stage, bool isEnableSkinMode = false)
    {
        // One's own icon is drawn with its button off, and the player field is not set.
        SetupIconById(Myself.profile_icon_id, isEnabledButton: false, gameMode, isEnableSkinMode);
        SetupPvpExBadge(PlayerEntity.PlayerId, Myself.WorldId);
    }

    public void SetupMyIconFrame() => SetupIconFrameById(Myself.profile_icon_frame_id);

    public void SetupProfile(IOtherPlayerProfile? playerProfile, GameMode gameMode = GameMode.stage)
    {
        // Null changes nothing, neither the pictures nor the stored player; ClearInfo is what
        // drops the player.
        if (playerProfile is null)
            return;
        // Must come first, as IsEmptyPlayer on the next line reads this field to decide whether
        // the button is shown.
        player = playerProfile;
        SetupIconById(player.ThumbnailId, !IsEmptyPlayer, gameMode);
        SetupIconFrameById(player.ThumbnailFrameId);
        SetupPvpExBadge(player.PlayerId, player.WorldId);
    }

    public void SetupIconById(int id, bool isEnabledButton = false, GameMode gameMode = GameMode.stage, bool isEnableSkinMode = false) =>
        SetupIcon(MasterDataManager.Current.ProfileIcon.FirstOrDefault(id), isEnabledButton, gameMode, isEnableSkinMode);

    public void SetupIcon(ProfileIconData? profileIcon, bool isEnabledButton, GameMode gameMode, bool isEnableSkinMode)
    {
        // Kept for a later click, which hands it to PushProfile.
        this.gameMode = gameMode;
        profileButton?.Node.SetActive(isEnabledButton);
        // A missing row passes an empty path instead of skipping the call, so the loader is told
        // of the change.
        playerIcon.Show(profileIcon is null ? "" : PathOf(profileIcon, isEnableSkinMode));
    }

    public void SetupIconFrameById(int id) => SetupIconFrame(MasterDataManager.Current.ProfileIconFrame.FirstOrDefault(id));

    public void SetupIconFrame(ProfileIconFrameData? profileFrame)
    {
        playerIconFrame.Show(profileFrame is null ? "" : ResourcePaths.Format(PathType.ProfileFrame, profileFrame.ResourceId));
        // A null frame fails the pattern too, so the glitter goes off with it.
        glitter?.SetActive(profileFrame is { IsEnableAnimation: true });
    }

    public void SetupPvpExBadge(string playerId, int worldId)
    {
        var ranking = EntityRepository.GetOrNull<PvpExEntity>()?.GetRankingDisplaySetting(playerId, worldId);
        pvpExBadgeImage?.Node.SetActive(ranking is not null);
        // Matched by resource id, so a badge needs an entry in the list; without one the picture
        // becomes null.
        pvpExBadgeImage?.Picture = pvpExBadgeSprites.Find(badge => badge.resourceId == ranking?.ResourceId)?.sprite;
    }

    public void ClearInfo() => player = null;

    public void SetActiveFrame(bool isActive) => playerIconFrame.Node.SetActive(isActive);

    public void SetActivePlayerIcon(bool isActive) => playerIcon.Node.SetActive(isActive);

    protected override void OnCreated() => profileButton?.OnClickUp.Subscribe(_ => OnClickProfile()).AddTo(this);

    void OnClickProfile()
    {
        // Reached with an empty player when SetupIcon turned the button on without a stored
        // player, or after ClearInfo. The check also makes player! valid in the other branch.
        if (IsEmptyPlayer)
            OnClickEmpty?.Invoke();
        else
            this.PushProfile(player!.PlayerId, player.WorldId, gameMode, IsFromChat);
    }

    /// <summary>
    /// Plain icons go by resource id alone. An avatar icon takes the chosen skin's picture only if
    /// skin mode is on and a skin id is set; with skin mode on but no skin chosen it falls through
    /// to the ordinary avatar thumbnail.
    /// </summary>
    static string PathOf(ProfileIconData icon, bool isEnableSkinMode) =>
        !icon.IsAvatarIcon ? ResourcePaths.Format(PathType.ProfileThumbnails, icon.ResourceId)
        : isEnableSkinMode && ComponentLocator.Get<AvatarSkinSettings>().ChosenSkinId(icon.SubUnitId) is { Length: > 0 } skinId
            ? ResourcePaths.Format(PathType.AvatarThumbnailSkin, icon.ResourceId, skinId)
        : ResourcePaths.Format(PathType.AvatarThumbnail, icon.ResourceId);

    public sealed class PvpExBadgeSprite
    {
        public string resourceId = "";
        [AssetFolder("Built-in/Icons")] public Sprite? sprite;
    }
}
