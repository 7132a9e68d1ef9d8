/*
 * Shows one reward by picking the part that suits its type and hiding the others. Setup clears the
 * old tooltip, lets the Show method for the type fill its part, and hands the part to ShowOnly;
 * null from a Show method means that the data is missing. Only then is a new tooltip message
 * built, which a click on commonPushButton publishes through ShowTooltip. Plain items and card
 * frames share itemThumbnail, and LayIn decides which of the two lies in it.
 */
using Korvane.Town.Profile;

namespace Pellox.Common;

/// <summary>Shows an item of any type with its count, and explains it in a tooltip when clicked.</summary>
public sealed class CommonItemTypeThumbnail : Component
{
    public CommonItemThumbnail itemThumbnail = null!;
    public CommonEquipmentThumbnail equipmentThumbnail = null!;
    public AvatarThumbnail avatarThumbnail = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public UITextureLoader stillThumbnail = null!;

    /// <summary>Lies in a plain item's frame.</summary>
    public ProfileFrameThumbnail cardFrameThumbnail = null!;

    public Text? outerBottomText;
    public CommonPushButton commonPushButton = null!;
    public List<Node> goOverlays = [];
    public bool isEnableTooltip = true;
    public Vector2 tooltipOffset = new(0, 70);

    /// <summary>
    /// What a click publishes, or null while there is nothing to explain. Both full Setup methods
    /// clear it first, so that a cell used again cannot explain its last item.
    /// </summary>
    ActiveCommonTooltipMessage? tooltipMessage;

    public bool IsAvatarThumbnailFragment { get; set; } = true;
    public bool IsHideTooltipDetailButton { get; set; }

    static MasterDataManager Tables => MasterDataManager.Current;

    public void Setup(IReward reward) => Setup(reward.ItemType, reward.ItemId, reward.ItemQuantity);

    /// <param name="id">For equipment, the id of the player's own piece.</param>
    /// <param name="thumbnailId">Replaces a medal's own picture.</param>
    public void Setup(
        ItemType itemType, int id, long quantity, bool isResumeReload = true, string? thumbnailId = null, bool roundQuantity = false)
    {
        tooltipMessage = null;
        outerBottomText?.Value = roundQuantity ? quantity.ToRoundString() : quantity.ToDigitSeparatorString();
        // Each arm fills its part before it is made visible. The equipment arm also rewrites id,
        // which the tooltip below relies on.
        var shown = itemType switch
        {
            ItemType.equipment => ShowEquipment(ref id),
            ItemType.equipment_fragment => ShowEquipmentFragment(id),
            ItemType.sub_unit_fragment => ShowUnitFragment(id, isResumeReload),
            ItemType.still => ShowStill(id),
            ItemType.profile_icon => ShowProfileIcon(id),
            ItemType.profile_frame => ShowCardFrame(id, quantity),
            _ => ShowPlain(itemType, PathOf(itemType, id, thumbnailId), quantity, isResumeReload),
        };
        ShowOnly(shown);
        // Missing data ends here, with the empty frame shown and tooltipMessage still null, so a
        // click does nothing.
        if (shown is null)
            return;
        // For equipment, id is by now the kind of equipment and no longer the player's piece. The
        // detail button is offered for the two fragment types and for boxes, unless
        // IsHideTooltipDetailButton was set before this call.
        var hasDetail = itemType is ItemType.equipment_fragment or ItemType.sub_unit_fragment || itemType.IsBox(id);
        tooltipMessage = new(Node, TooltipType.Item, id, itemType, tooltipOffset, hasDetail && !IsHideTooltipDetailButton);
    }

    /// <summary>A unit that was received. It has no tooltip.</summary>
    public void Setup(SubUnitAvatarData subUnitAvatar, int talentType)
    {
        tooltipMessage = null;
        outerBottomText?.Value = "";
        ShowOnly(avatarThumbnail);
        avatarThumbnail.Setup(new AvatarThumbnailModel(subUnitAvatar) { TalentType = (UnitTalentType)talentType, IsAwakened = true });
    }

    /// <summary>
    /// Stores the flag and switches the button in one step. OnCreated applies the stored flag
    /// again, so the value set in the layout takes effect too.
    /// </summary>
    public void SetEnableTooltip(bool isEnable) => commonPushButton.Node.SetActive(isEnableTooltip = isEnable);

    public void SetEnableOverlay(bool isEnable)
    {
        foreach (var overlay in goOverlays)
            overlay.SetActive(isEnable);
    }

    /// <summary>
    /// The offset is copied into the message when Setup builds it, so a change shows from the next
    /// Setup on.
    /// </summary>
    public void SetTooltipOffset(Vector2 offset) => tooltipOffset = offset;

    public void HideOuterBottom() => outerBottomText?.Node.SetActive(false);

    public void ShowTooltip()
    {
        if (tooltipMessage is not null)
            Broker.Default.Publish(tooltipMessage);
    }

    protected override void OnCreated()
    {
        commonPushButton.OnClickUp.Subscribe(_ => ShowTooltip()).AddTo(this);
        SetEnableTooltip(isEnableTooltip);
    }

    // What cannot be shown leaves an empty frame, never the picture of the cell's last item.
    void ShowOnly(Component? shown)
    {
        // Money with an empty path gives the lowest rarity's ground and no picture. Going through
        // ShowPlain also takes out a card frame left from before.
        shown ??= ShowPlain(ItemType.money, "", 0, isResumeReload: false);
        // The card frame is not listed, because it lies inside itemThumbnail and is switched by
        // LayIn.
        ReadOnlySpan<Component> parts = [itemThumbnail, equipmentThumbnail, avatarThumbnail, profileThumbnail, stillThumbnail];
        foreach (var part in parts)
            part.Node.SetActive(part == shown);
    }

    Component ShowPlain(ItemType itemType, string path, long quantity, bool isResumeReload)
    {
        // Undoes what ShowCardFrame may have done for an earlier item; otherwise the loader would
        // stay hidden.
        LayIn(cardFrame: false);
        itemThumbnail.SetWorth(itemType);
        itemThumbnail.Show(path, quantity, isResumeReload);
        return itemThumbnail;
    }

    /// <summary>
    /// Takes the id of the player's piece and, on success, replaces it with that piece's
    /// equipment_id for the caller. On failure id is left alone.
    /// </summary>
    Component? ShowEquipment(ref int id)
    {
        // One pattern covers three gaps: no equipment entity, no such piece, and a piece without
        // its EquipmentData.
        if (EntityRepository.GetOrNull<PlayerEquipmentEntity>()?.Get(id) is not { EquipmentData: not null } piece)
            return null;
        id = piece.equipment_id;
        equipmentThumbnail.Set(piece, growLevel: 0);
        return equipmentThumbnail;
    }

    /// <summary>
    /// Set reports whether it could show the fragment; false counts as missing data, just like an
    /// id without a row.
    /// </summary>
    Component? ShowEquipmentFragment(int id) =>
        Tables.EquipmentFragment.FirstOrDefaultWithErrorLog(id) is { } fragment && equipmentThumbnail.Set(fragment)
            ? equipmentThumbnail
            : null;

    /// <summary>
    /// The id names a unit, not an avatar, so the unit's first avatar lends the picture.
    /// </summary>
    Component? ShowUnitFragment(int id, bool isResumeReload)
    {
        if (Tables.SubUnit.FirstOrDefaultWithErrorLog(id)?.FirstAvatar is not { } avatar)
            return null;
        avatarThumbnail.Setup(new AvatarThumbnailModel(avatar, IsAvatarThumbnailFragment), isResumeReload);
        return avatarThumbnail;
    }

    Component? ShowStill(int id)
    {
        if (Tables.Photo.FirstOrDefaultWithErrorLog(id) is not { } photo)
            return null;
        stillThumbnail.Show(PathType.StillThumbnail, photo.ResourceId);
        return stillThumbnail;
    }

    Component? ShowProfileIcon(int id)
    {
        // An icon is drawn within a frame, and the reward names only the icon. The frame is the
        // first profile_icon_frame among the initial items; without one the error is logged and
        // nothing is shown.
        if (Tables.InitialItems.FirstOrDefault(item => item.ItemType == ItemType.profile_icon_frame) is not { } frame)
        {
            Log.Error("デフォルトのprofile_icon_frameが初期付与アイテムから見つかりません");
            return null;
        }
        profileThumbnail.SetupIconById(id);
        profileThumbnail.SetupIconFrameById(frame.ItemId);
        return profileThumbnail;
    }

    Component? ShowCardFrame(int id, long quantity)
    {
        if (Tables.ProfileFrame.FirstOrDefaultWithErrorLog(id) is not { } frame)
            return null;
        // ShowPlain has to run first: it sets the ground and the count but also lays the plain
        // picture in, which the next line reverses.
        ShowPlain(ItemType.profile_frame, "", quantity, isResumeReload: false);
        LayIn(cardFrame: true);
        cardFrameThumbnail.Setup(frame);
        return itemThumbnail;
    }

    void LayIn(bool cardFrame)
    {
        itemThumbnail.loader.Node.SetActive(!cardFrame);
        cardFrameThumbnail.Node.SetActive(cardFrame);
    }

    /// <summary>
    /// The first four types have one symbol each, whatever the id. A thumbnailId counts for medals
    /// only, and an empty one falls through to the medal's own picture.
    /// </summary>
    static string PathOf(ItemType itemType, int id, string? thumbnailId) => itemType switch
    {
        ItemType.profile_icon_frame => ResourcePaths.Get(PathType.SymbolProfileFrame),
        ItemType.emblem => ResourcePaths.Get(PathType.SymbolEmblem),
        ItemType.movie => ResourcePaths.Get(PathType.SymbolMovie),
        ItemType.voice => ResourcePaths.Get(PathType.SymbolVoice),
        ItemType.stamp => PathOf(PathType.ChatStamp, itemType.ToThumbnailId(id)),
        ItemType.medal when !string.IsNullOrEmpty(thumbnailId) => PathOf(PathType.ItemThumbnail, thumbnailId),
        _ => PathOf(PathType.ItemThumbnail, itemType.ToThumbnailId(id)),
    };

    static string PathOf(PathType type, string? resourceId) =>
        string.IsNullOrEmpty(resourceId) ? "" : ResourcePaths.Format(type, resourceId);
}
