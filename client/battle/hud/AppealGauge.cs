using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Battle;

/// <summary>The House: the player's share at the left, the opponent's at the right. At its ends it holds "won" or "lost".</summary>
public sealed class AppealGauge : Component
{
    public Image slider = null!;

    /// <summary>Lies behind the slider, and shows what has just been won or lost.</summary>
    public Image diffSlider = null!;

    /// <summary>Rides on the border between the two, and leans toward the losing side.</summary>
    public Node marker = null!;

    public Text playerPercentageText = null!;
    public Text enemyPercentageText = null!;
    public Text playerRankText = null!;
    public Text enemyRankText = null!;
    public Text playerLabelText = null!;
    public Text enemyLabelText = null!;
    public Node playerGaugeHighlight = null!;
    public Node enemyGaugeHighlight = null!;
    public float animationDuration = .4f;
    public float mostLean = 28;

    /// <summary>The house is heard whenever the gauge has moved this far since it last was.</summary>
    public int audibleSwing = 14;

    public string cheerCueName = "applause";
    public string groanCueName = "gasp";
    public string playerLabelLocalizationKey = "battle.house.us";
    public string enemyLabelLocalizationKey = "battle.house.them";
    public string gvgPlayerLabelLocalizationKey = "ATTACK";
    public string gvgEnemyLabelLocalizationKey = "DEFENSE";
    public string multiPvpPlayerLabelLocalizationKey = "ATTACK";
    public string multiPvpEnemyLabelLocalizationKey = "DEFENSE";

    int heardPercentage;
    float from;
    bool isGain;

    public int CurrentPercentage { get; private set; }

    float Value => CurrentPercentage / (float)MaxAppealGaugePercentage;
    Tweener Moving => field ??= Tweens.Progress(this, animationDuration, Show).SetEase(Ease.Linear).Keep().Pause();

    /// <summary>Shows a value at once. A side without a rank shows none.</summary>
    public void Setup(int percentage, int playerRank, int enemyRank, GameMode gameMode)
    {
        SetPercentageText(heardPercentage = percentage);
        Stop();
        playerRankText.SetOrHide(playerRank > 0 ? playerRank : null);
        enemyRankText.SetOrHide(enemyRank > 0 ? enemyRank : null);
        var (player, enemy) = gameMode switch
        {
            GameMode.multi_pvp => (multiPvpPlayerLabelLocalizationKey, multiPvpEnemyLabelLocalizationKey),
            GameMode.gvg => (gvgPlayerLabelLocalizationKey, gvgEnemyLabelLocalizationKey),
            _ => (playerLabelLocalizationKey, enemyLabelLocalizationKey),
        };
        playerLabelText.SetLocalizationKey(player);
        enemyLabelText.SetLocalizationKey(enemy);
    }

    /// <param name="isPlayerSide">The player has gained.</param>
    public void SetPercentage(int percentage, bool isPlayerSide)
    {
        (from, isGain) = (Value, isPlayerSide);
        SetPercentageText(percentage);
        Moving.Restart();
        if (Math.Abs(percentage - heardPercentage) < audibleSwing)
            return;
        UISounds.Play(percentage > heardPercentage ? cheerCueName : groanCueName);
        heardPercentage = percentage;
    }

    public void Stop()
    {
        Moving.Pause();
        Show(1);
    }

    protected override void OnDisabled() => Stop();

    protected override void OnSizeChanged() => Stop();

    void SetPercentageText(int percentage)
    {
        CurrentPercentage = percentage;
        playerPercentageText.FormatLive(percentage);
        enemyPercentageText.FormatLive(MaxAppealGaugePercentage - percentage);
        Node.SetState("won", percentage >= MaxAppealGaugePercentage);
        Node.SetState("lost", percentage <= MinAppealGaugePercentage);
    }

    void Show(float share)
    {
        var running = float.Lerp(from, Value, Ease.OutQuad.At(share));
        (slider.FillAmount, diffSlider.FillAmount) = isGain ? (running, Value) : (Value, running);
        (marker.Rect.Offset, marker.Rect.Turn) = (new((running - .5f) * slider.Rect.Size.X, 0), (running - .5f) * 2 * mostLean);
        var flash = 1 - MathF.Abs(2 * share - 1);
        (playerGaugeHighlight.Alpha, enemyGaugeHighlight.Alpha) = isGain ? (flash, 0f) : (0f, flash);
    }
}
