using Korvane.Common.GlobalMenu;

namespace Korvane.Tutorial;

/// <summary>Folds the first day's menu away from other screens than home. Its toggle lays a backdrop under it.</summary>
public sealed class TutorialSwitchMenuButtons : Component
{
    public CanvasGroup rightButtonsGroup = null!;
    public Tween bgAnimation = null!;

    /// <summary>Forward, it takes the buttons away.</summary>
    public Tween rightButtonsAnimation = null!;

    public FooterAnimation footerAnimation = null!;

    bool? isCurrentOn;

    public void DoSwitch(bool isOn, bool isHome)
    {
        if (isOn)
            bgAnimation.Node.SetActive(true);
        bgAnimation.PlayToward(end: isOn);

        var isVisible = isOn || isHome;
        rightButtonsGroup.SetTouchable(isVisible);
        if (isVisible == isCurrentOn)
            return;
        isCurrentOn = isVisible;
        rightButtonsAnimation.PlayToward(end: !isVisible);
        footerAnimation.Play(isVisible);
    }

    protected override void OnCreated()
    {
        bgAnimation.Node.SetActive(false);
        bgAnimation.Rewound.AddListener(() => bgAnimation.Node.SetActive(false));
    }
}
