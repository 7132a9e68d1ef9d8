/*
 * Tells whether a sequence about the guild war may play. One condition reads the view and the
 * entity afresh at each test, and uses messages only to ask for a new check. The other keeps a
 * flag that messages raise and lower. Both subscribe in Initialize and listen until Cleanup.
 */
using Pellox.Town.Live.Gvg;

namespace Korvane.Tutorial.Sequences.Conditions;

// How things stand in the guild war.
public sealed class IsOwnGvgMapTop : BaseCondition
{
    public override bool IsMeetCondition() => TopView?.Properties is GvgMapProperties { IsFinishInitializeStep: true }
        && EntityRepository.GetOrNull<GvgEntity>() is { IsOwnTour: true };

    protected override void Initialize()
    {
        Watch(TownBroker.Current.Subscribe<FinishGvgMapInitializeStepMessage>(_ => Trigger()));
        Watch(GvgVessaMessageBroker.Current.Subscribe<VessaReceivedChangeInternalStatusMessage>(_ => Trigger()));
    }
}

/// <summary>Holds while performers are being chosen for a square. If the square closes, the sequence is cancelled.</summary>
public sealed class OpenGvgMemberSelect : MomentCondition
{
    int siteId;

    protected override void Initialize()
    {
        var war = GvgVessaMessageBroker.Current;
        Watch(TownBroker.Current.Subscribe<OpenMemberSelectMessage>(message =>
        {
            siteId = message.MapLandmarkInformationModel.Site.Id;
            Set(true);
        }));
        Watch(war.Subscribe<VessaReceivedChangeOwnerMessage>(message => CloseIf(message.SiteId == siteId)));
        Watch(war.Subscribe<VessaReceivedFixedOwnerMessage>(message => CloseIf(message.SiteId == siteId)));
        Watch(war.Subscribe<VessaReceivedChangeInternalStatusMessage>(_ => CloseIf(EntityRepository.GetOrNull<GvgEntity>()?.InternalStatus
            is GvgServerInternalStatus.post_conquer or GvgServerInternalStatus.declare_war)));
    }

    void CloseIf(bool hasClosed)
    {
        // siteId keeps its last value after the selection is over, so a later message may still
        // match it. Without a raised flag there is nothing to cancel.
        if (!hasClosed || !IsMeetCondition())
            return;

        if (TopView?.Name == TutorialViews.Story)
            ViewDirector.Current.Pop();
        // This comes before the cancel message, because stopping makes the manager check again,
        // and a flag still raised could start the same sequence anew.
        Set(false);
        Broker.Default.Publish(new TutorialSequenceCancelMessage());
    }
}
