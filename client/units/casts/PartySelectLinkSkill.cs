/*
 * Shows a deck's active link skills and, if asked, a badge. A press on the edit button only
 * publishes a message on the Town's broker, so opening the editor is up to its subscribers.
 */
using Korvane.Town.Member.LinkSkill;

namespace Korvane.Town.Member.PartySelect;

/// <summary>The Harmonies of a cast, and the way to its chorus.</summary>
public sealed class PartySelectLinkSkill : Component
{
    public ActiveLinkSkillScroll activeLinkSkillScroll = null!;
    public CommonPushButton editButton = null!;
    public CommonBadge badge = null!;

    public void Setup(ILinkUnitDeck deck, bool isBadge)
    {
        activeLinkSkillScroll.Setup(deck.ActiveLinkSkills);
        badge.SetActive(isBadge);
    }

    protected override void OnCreated() =>
        editButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickEditLinkSkillMessage()));
}
