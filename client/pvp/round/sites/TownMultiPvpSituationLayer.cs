/*
 * Reveals news cards one after another, first the outcomes of past conquests and defences, then
 * the raids still under way. A routine started on appearing walks both lists of the properties and
 * hands each entry to Add, which copies a template, fills it and pauses. An entry without a lamp
 * gets neither card nor pause.
 */
namespace Korvane.Town.MultiPvp;

/// <summary>What happened to the player's teams and lamps in their absence, and who is on the way. The cards come one by one.</summary>
public sealed class TownMultiPvpSituationLayer : ViewLayer<MultiPvpSituationProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ScrollArea situationScrollArea = null!;
    public Node resultSection = null!;
    public Node defenseSection = null!;
    [Prototype] public MultiPvpSituationSite resultSiteTemplate = null!;
    [Prototype] public MultiPvpSituationSite defenseSiteTemplate = null!;
    public float delayAnimationInterval = .18f;

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        SeType.MultiPvpShowSituation.Play();
        StartRoutine(Reveal());
    }

    IEnumerator Reveal()
    {
        foreach (var log in Properties.ResultSiteModels)
        {
            // Either success flag makes the card good news, while IsConqueredSituationLog alone
            // picks the first half of the key. A log with none of the three flags gives
            // round.news.DefenseFailed.
            var isSuccess = log.IsConqueredSuccessSituationLog || log.IsDefenseSuccessSiteSituationLog;
            var type = $"{(log.IsConqueredSituationLog ? "Conquered" : "Defense")}{(isSuccess ? "Success" : "Failed")}";
            var ago = TimeUtility.GetTimeAgoString(log.LogDisplayAt);
            yield return Add(resultSection, resultSiteTemplate, log.Site, $"round.news.{type}", ago, isSuccess);
        }
        foreach (var entry in Properties.DefenseSiteModels)
        {
            // Whole minutes include the hours, so 1 hour, 5 minutes and 30 seconds is written with
            // 65 and 30.
            var left = MultiPvpUtility.GetRemainingTimeSpanUntilArrival(entry.ArrivalScheduleAt);
            yield return Add(defenseSection, defenseSiteTemplate, entry.ToSite, "round.news.SiteRaid",
                LocalizationText.Format("round.arrives", (int)left.TotalMinutes, left.Seconds), false);
        }
    }

    IEnumerator Add(Node section, MultiPvpSituationSite template, MultiPvpSiteData? site, string titleKey, string time, bool isSuccess)
    {
        if (site is null)
            yield break;
        // Done per card, so a section whose entries all lack a lamp is not switched on here.
        section.SetActive(true);
        template.Copy(template.Node.Parent).Setup(site, titleKey, time, isSuccess);
        situationScrollArea.NormalizedPosition = Vector2.Zero;
        // Reveal yields on this routine, so the pause holds back the next card and not only the
        // end of this one.
        yield return Wait.Seconds(delayAnimationInterval);
    }
}

/// <summary>It holds the state "success" for good news.</summary>
public sealed class MultiPvpSituationSite : Component
{
    public MultiPvpLandmarkIcon landmarkIcon = null!;
    public Text resultText = null!;
    public Text siteNameText = null!;
    public Text timeText = null!;

    public void Setup(MultiPvpSiteData site, string titleKey, string time, bool isSuccess)
    {
        landmarkIcon.Setup(site);
        (resultText.Value, siteNameText.Value, timeText.Value) = (LocalizationText.Get(titleKey), site.Name, time);
        Node.SetState("success", isSuccess);
    }
}
