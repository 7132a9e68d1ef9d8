namespace Korvane.Town.Gacha;

/// <summary>The menus that are shown only while the player holds what they ask for.</summary>
public sealed class TutorialGachaInfo : DataAsset
{
    public List<TutorialGacha> TutorialGachas { get; set; } = [];

    public bool CanViewMenu(int menuGroupId) => TutorialGachas.Find(gacha => gacha.MenuGroupId == menuGroupId) is not { } entry
        || ItemType.consumable_item.ToPossession(entry.RequestItemId) > 0;

    public sealed class TutorialGacha
    {
        public int MenuGroupId { get; set; }
        public int RequestItemId { get; set; }
    }
}
