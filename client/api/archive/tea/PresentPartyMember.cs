/*
 * Adds name lookups and an announced point change to a party member.
 */
namespace Korvane.Network.Apis;

public partial class PresentPartyMember
{
    public PresentPartyMemberData? Member => field ??= MasterDataManager.Current.PresentPartyMember.FirstOrDefaultWithErrorLog(member_id);
    public string Name => Member?.Name ?? "";
    public string Phonetic => Member?.Phonetic ?? "";

    public void UpdatePoint(int newPoint)
    {
        // Stored before publishing, so a subscriber that reads the member sees the new point.
        point = newPoint;
        Broker.Default.Publish(new UpdatePresentPartyMemberPointMessage(this));
    }
}
