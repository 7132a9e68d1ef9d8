namespace Korvane.Network.Entities;

/// <summary>The party at which the player is giving gifts, and its members' points.</summary>
public sealed class PresentPartyEntity(PresentPartyData party) : Entity<PresentPartyEntity>
{
    public PresentPartyData OpeningPresentParty { get; private set; } = party;
    public PresentPartyMember[] Members { get; private set; } = [];

    public void SetPresentParty(PresentPartyData opened) => OpeningPresentParty = opened;

    public void UpdateMembers(PresentPartyMember[] members) => Members = members;

    public void UpdatePoint(int memberId, int point) => Members.FirstWith(member => member.member_id, memberId)?.UpdatePoint(point);
}
