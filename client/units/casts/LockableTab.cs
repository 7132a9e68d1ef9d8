namespace Korvane.Town.Member.PartySelect;

/// <summary>The tab of one numbered cast, locked while the player has no such cast.</summary>
public sealed class LockableTab : Component
{
    public CommonPushButton button = null!;
    public CommonBadge badge = null!;

    int deckNumber;

    /// <summary>What would open it. Ranks bring casts, and so does being a Patron.</summary>
    public string Condition
    {
        get
        {
            var byRank = MasterDataManager.Current.PlayerRankBonus.AllWith(row => row.RankBonusType, PlayerRankBonusType.unlock_deck);
            return byRank.ElementAtOrDefault(deckNumber - VipBonusType.max_deck_number.TotalBonusValue() - 1) is { } bonus
                ? LocalizationText.Format("UnlockedPlayerRankFormat", bonus.Rank)
                : LocalizationText.Format(
                    "TownMemberPartySelectLayer.Top-Embedded-10", VipBonusType.max_deck_number.RequireVipLevel(deckNumber - byRank.Length));
        }
    }

    public void Setup(int deckNumber, bool isOpen, bool isBadge)
    {
        this.deckNumber = deckNumber;
        button.label!.Set(deckNumber);
        button.SetStateOn(isOpen, isIgnoreEvent: true);
        button.IsLocked = EntityRepository.Get<DeckEntity>().GetDeckOrNull(deckNumber) is null;
        badge.SetActive(isBadge);
    }
}
