namespace Korvane.Town.Gacha;

/// <summary>The menus that are shown only while the player holds what they ask for.</summary>
public sealed class TutorialGachaInfo : DataAsset
{
    public List<TutorialGacha> TutorialGachas { get; set; } = [];

    public bool CanViewMenu(int menuGroupId) => TutorialGachas.Find(gacha => gacha.MenuGroupId == menuGroupId) is not { } entry
        || ItemType.consumable_item.ToPossession(entry.RequestItemId) > 0;

    /// <summary>The menu on which a newcomer is shown how to call.</summary>
    public bool IsFirstCall(int menuGroupId) => TutorialGachas.Exists(gacha => gacha.MenuGroupId == menuGroupId)
        && !Tutorial.Sequences.TutorialSequenceManager.IsFinished(TutorialAfterSignupType.GachaFirst);

    public sealed class TutorialGacha
    {
        public int MenuGroupId { get; set; }
        public int RequestItemId { get; set; }
    }
}
