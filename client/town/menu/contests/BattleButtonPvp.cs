/*
 * Shows the tries left and the rank in the duels, and asks the server before it opens their top
 * screen. The tries come from the stored duels, the rank from the contest list's answer, so each
 * can be missing without the other. Under maintenance the click goes to Refuse, which must also
 * free a player whom a running tutorial has led here.
 */
using Korvane.Tutorial;
using Korvane.Tutorial.Sequences;

namespace Korvane.Common.GlobalMenu;

public sealed class BattleButtonPvp : BattleButton
{
    const string ViewName = "TownPvpTop";

    public Text pvpCountText = null!;
    public Text pvpRankingText = null!;

    static PvpEntity? Duels => EntityRepository.GetOrNull<PvpEntity>();

    protected override void OnCreated()
    {
        base.OnCreated();
        On<AddChallengeCountMessage>(Refresh);
    }

    protected override void Show()
    {
        var tries = Duels?.ChallengeOverview.remaining_challenge_count ?? 0;
        var isMaintenance = Duels is { Info.is_maintenance: true };
        button.SetColor(!isMaintenance);
        // Under maintenance the badge gets 0, so it does not call the player to a closed contest;
        // the text below still gives the real number.
        commonBadge.SetCount(isMaintenance ? 0 : tries);
        pvpCountText.Format(tries);
        // Without an answer, or with an unlisted type, the text keeps its value. "Answer!" holds
        // because the ranked arm cannot match when Answer is null.
        pvpRankingText.Value = (PvpRankingType?)Answer?.pvp.ranking_type switch
        {
            PvpRankingType.ranked => LocalizationText.Format("CommonGlobalMenuLayer-03", Answer!.pvp.ranking),
            PvpRankingType.unranked => LocalizationText.Get("Unranked"),
            PvpRankingType.unparticipated => LocalizationText.Get("NotJoined"),
            _ => pvpRankingText.Value,
        };
    }

    protected override void OnClick()
    {
        if (Duels is { Info.is_maintenance: true })
            Refuse();
        else if (!IsAlreadyAt(ViewName))
            this.Send(new PvpRequest(), _ => ViewDirector.Current.Replace(ViewName));
    }

    // The guide that leads here would wait for a screen that stays shut.
    void Refuse()
    {
        // No tutorial is playing, so there is nothing to release and the notice is enough.
        if (ComponentLocator.GetOrNull<TutorialSequenceManager>() is not { IsPlaying: true })
        {
            ShowMaintenanceDialog();
            return;
        }

        // Progress is reported first. When the server has answered, the sequence is cancelled and
        // the list closed, and the notice comes last.
        this.Send(new PlayerTutorialProgressRequest { tutorial_id = (int)TutorialAfterSignupType.Pvp }, _ =>
        {
            Publish(new TutorialSequenceCancelMessage());
            Publish(new OpenBattleListMessage(IsOpen: false));
            ShowMaintenanceDialog();
        });
    }

    static void ShowMaintenanceDialog() =>
        Questions.Notice(ErrorNameType.KorvaneMaintenancePvpMaintenanceError.ToErrorData(), "broom").Push();
}
