/*
 * Score rates each side by its remaining hp and its living avatars, and Calculation turns the two
 * ratings into CurrentRatio and the rounded Percentage. The avatars are read afresh at each call,
 * so Calculation has to follow a change of hp to take it in. The constructor calculates once and
 * levels PreviousRatio with the result, so HasMoved starts out false.
 */
using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Battle;

/// <summary>Whose side the house is on, judged by what both casts have left.</summary>
public sealed class AppealGaugeCalculator
{
    const int MinPercentageOfAlive = 1;
    const int MaxPercentageOfAlive = 99;
    const int StartPenaltyRemainingTurn = 5;
    const float PenaltyRatioByRemainingTurn = .2f;
    const float MidwayRatio = .5f;
    const int RatioToPercentage = 100;
    const float MulAndDivOffsetRatio = 2;
    const int RoundDigits = 2;

    readonly Score playerScore;
    readonly Score enemyScore;

    public AppealGaugeCalculator(IReadOnlyList<Avatar> avatars, int remainingTurn)
    {
        playerScore = new([.. avatars.Where(avatar => avatar.IsPlayer)]);
        enemyScore = new([.. avatars.Where(avatar => !avatar.IsPlayer)]);
        Calculation(remainingTurn);
        PreviousRatio = CurrentRatio;
    }

    /// <summary>The player's share. It reaches 0 or 100 only when one side has nobody left.</summary>
    public int Percentage { get; private set; }

    public float PlayerScoreValue { get; private set; }
    public float EnemyScoreValue { get; private set; }
    public float PenaltyRatio { get; private set; }
    public float CurrentRatio { get; private set; }
    public float PreviousRatio { get; private set; }

    /// <summary>
    /// The tolerance scales with the larger ratio, so that tiny float differences do not count as
    /// movement.
    /// </summary>
    public bool HasMoved => MathF.Abs(CurrentRatio - PreviousRatio) > 1e-6f * Math.Max(CurrentRatio, PreviousRatio);

    public void Calculation(int remainingTurn)
    {
        (PlayerScoreValue, EnemyScoreValue) = (playerScore.GetValue(), enemyScore.GetValue());
        // Dividing 0 by 0 would give NaN, so the ratios and Percentage keep their values.
        if (PlayerScoreValue == 0 && EnemyScoreValue == 0)
            return;
        // The visitors lose when the turns run out, so the house begins to doubt them before that.
        if (remainingTurn is not UnlimitedTurn and <= StartPenaltyRemainingTurn)
        {
            // With 5 turns left the enemy's score is multiplied by 1.2, with 1 left by 2.
            PenaltyRatio = PenaltyRatioByRemainingTurn * (StartPenaltyRemainingTurn - remainingTurn + 1) + 1;
            EnemyScoreValue *= PenaltyRatio;
        }

        // The root makes a small lead look large.
        var lead = PlayerScoreValue / (PlayerScoreValue + EnemyScoreValue) - MidwayRatio;
        // Scores of 58 and 42 give a lead of .08 and a swing of .2, hence a ratio of .7. The
        // largest lead, .5, gives a swing of .5, so the ratio stays within 0 and 1. CopySign below
        // restores the side that Abs drops.
        var swing = MathF.Sqrt(MulAndDivOffsetRatio * MathF.Abs(lead)) / MulAndDivOffsetRatio;
        (PreviousRatio, CurrentRatio) = (CurrentRatio, MidwayRatio + MathF.CopySign(swing, lead));
        // Rounding as a decimal makes the product whole, so the cast cuts nothing off. A ratio of
        // .996 rounds to 100 but is held at 99 while the enemy still has a score.
        Percentage = Math.Clamp(
            (int)(Math.Round((decimal)CurrentRatio, RoundDigits, MidpointRounding.AwayFromZero) * RatioToPercentage),
            PlayerScoreValue > 0 ? MinPercentageOfAlive : MinAppealGaugePercentage,
            EnemyScoreValue > 0 ? MaxPercentageOfAlive : MaxAppealGaugePercentage);
    }

    /// <summary>One side: 100 when it is whole, 0 when nobody stands.</summary>
    sealed class Score(Avatar[] avatars)
    {
        const float HpWait = 78;
        const float AliveWait = 20;
        const float BasicWait = 2;

        /// <summary>
        /// Taken once, as the fixed measure for later hp; at least 1, so that it can be divided by.
        /// </summary>
        readonly long maxTotalHp = Math.Max(1, avatars.Sum(avatar => avatar.UserInfo.max_hp));

        public float GetValue()
        {
            var (totalHp, alive) = (0L, 0);
            foreach (var avatar in avatars)
                (totalHp, alive) = (totalHp + avatar.CurrentHp, alive + (avatar.IsAlive ? 1 : 0));
            // Half the hp and three of four alive give 2 + 39 + 15 = 56. An empty side has no hp
            // and returns 0 before the division by its length.
            return totalHp <= 0 ? 0 : BasicWait + (float)totalHp / maxTotalHp * HpWait + (float)alive / avatars.Length * AliveWait;
        }
    }
}
