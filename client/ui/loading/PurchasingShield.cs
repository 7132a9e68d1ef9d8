namespace Pellox.Common;

/// <summary>Covers the screen while a purchase is under way.</summary>
public sealed class PurchasingShield : Component
{
    /// <summary>Fades in the cover, which is its object.</summary>
    public Tween tweener = null!;

    public void SetActive(bool isPurchasing)
    {
        if (isPurchasing)
        {
            tweener.Node.SetActive(true);
            tweener.PlayAnimation();
        }
        else if (tweener.Tweener.Elapsed > 0)
            tweener.PlayBackward();
        else
            Hide();
    }

    protected override void OnCreated() => tweener.Rewound.AddListener(Hide);

    void Hide()
    {
        tweener.StopAnimation();
        tweener.Node.SetActive(false);
    }
}
