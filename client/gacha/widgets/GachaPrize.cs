namespace Korvane.Town.Gacha;

/// <summary>Something that a draw can bring, with its name. Stubs are shown as the performer whom they bring.</summary>
public sealed class GachaPrize : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text nameText = null!;

    /// <summary>A performer's part in town; hidden for things.</summary>
    public Text? titleText;

    /// <summary>None for a thing.</summary>
    public static SubUnitAvatarData? AvatarOf(ItemType type, int id) =>
        type == ItemType.sub_unit_fragment ? MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(id)?.FirstAvatar : null;

    public static string NameOf(ItemType type, int id) => AvatarOf(type, id)?.Name ?? type.ToName(id);

    public void Setup(ItemType type, int id, long quantity = 0)
    {
        var avatar = AvatarOf(type, id);
        thumbnail.IsAvatarThumbnailFragment = false;
        thumbnail.Setup(type, id, quantity);
        nameText.Value = NameOf(type, id);
        titleText?.SetOrHide(avatar?.Title);
        Node.SetState("thing", avatar is null);
    }
}
