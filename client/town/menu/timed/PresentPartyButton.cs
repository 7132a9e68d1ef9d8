/*
 * Shows a shortcut to the current party and leads a click to one of two views. SometimesButtons
 * hands the party to Setup, and the base class sees to badge, remaining time and visibility. A
 * click checks the term again, writes the party into the shared entity, and pushes the top view if
 * PresentPartyPrefs holds a member id, or else the guest selection, which comes back through
 * OnMemberChosen.
 */
using Korvane.Town.PresentParty;

namespace Korvane.Common.GlobalMenu;

/// <summary>Leads to the tea party, by way of choosing a guest the first time. Its badge says that there are treats to give.</summary>
public sealed class PresentPartyButton : SometimesLeftButtonBase
{
    PresentPartyData? presentParty;

    public void Setup(PresentPartyData? party)
    {
        // Kept so that an item update can run Setup again and count the medals anew.
        presentParty = party;
        if (party is null)
        {
            Hide();
            return;
        }
        ShowIcon(PathType.PresentPartyIcon, party.HomeButtonResourceId);
        // Lights the badge if the player owns at least one medal that the presents name; ids of 0
        // or less are skipped before possession is looked up. The base's Setup then hides the
        // button if EndAt has passed.
        Setup(party.Presents.Any(treat => treat.MedalId > 0 && ItemType.medal.ToPossession(treat.MedalId) > 0), party.EndAt);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        On<UpdateItemEntityMessage>(() => Setup(presentParty));
    }

    protected override void OnClickButton()
    {
        // The base looks at the end only every 60 seconds, so the button can outlast the party for
        // a while.
        if (presentParty is not { } party || IsOver(party))
            return;
        PresentPartyPrefs.Attend(party);
        var entity = EntityRepository.GetOrNull<PresentPartyEntity>() ?? new PresentPartyEntity(party);
        entity.SetPresentParty(party);
        EntityRepository.Set(entity);
        if (PresentPartyPrefs.PresentPartyMemberId != 0)
        {
            PushPresentPartyTop();
            return;
        }
        entity.UpdateMembers([.. party.Members.Select(member => new PresentPartyMember { member_id = member.Id })]);
        ViewDirector.Current.Push("TownPresentPartyMemberSelectDialog",
            new PresentPartyMemberSelectDialogProperties { CloseAction = memberId => OnMemberChosen(party, memberId) });
    }

    void OnMemberChosen(PresentPartyData party, int memberId)
    {
        // The party can end while the selection is open. An id of 0 is not stored, since 0 stands
        // for no guest chosen yet.
        if (IsOver(party) || memberId == 0)
            return;
        PresentPartyPrefs.PresentPartyMemberId = memberId;
        PushPresentPartyTop();
    }

    /// <summary>Says so, too.</summary>
    bool IsOver(PresentPartyData party)
    {
        if (party.IsWithin)
            return false;
        // Closing the error dialog hides the button. Without error data the answer is still true,
        // only silent.
        if (ErrorNameType.KorvanePresentPartyOutOfTermError.ToErrorData() is { } error)
            party.ShowErrorDialog(error, Hide);
        return true;
    }

    static void PushPresentPartyTop() => ViewDirector.Current.Push("TownPresentPartyTop");
}
