namespace Korvane.Town.Gacha.Top;

/// <summary>The corner of the stage that says why to call: a picture of the bonus, or what the featured one is good at.</summary>
public sealed class GachaAppeal : Component
{
    public float changeAppealTime = 5;
    public GachaRecommend recommend = null!;
    public UITextureLoader bonusTexture = null!;

    float shownFor;

    public bool TakesTurns { get; private set; }

    public void Setup(ImageGachaBackgroundDisplay? display, bool mayTakeTurns)
    {
        var ids = display?.RecommendGuideIds ?? [];
        bonusTexture.ShowOrHide(PathType.GachaBonusImage, display?.BonusImageId);
        recommend.Setup(ids);
        recommend.Node.SetActive(ids is [_, ..] && !bonusTexture.Node.ActiveSelf);
        (TakesTurns, shownFor) = (mayTakeTurns && ids is [_, ..] && bonusTexture.Node.ActiveSelf, 0);
    }

    public void Switch()
    {
        shownFor = 0;
        recommend.Node.SetActive(bonusTexture.Node.ActiveSelf);
        bonusTexture.Node.SetActive(!recommend.Node.ActiveSelf);
    }

    protected override void OnUpdate()
    {
        if (TakesTurns && (shownFor += Time.Delta) >= changeAppealTime)
            Switch();
    }
}
