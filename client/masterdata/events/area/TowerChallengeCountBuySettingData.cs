namespace MasterData;

/// <summary>One price step for buying extra tower challenges with coins.</summary>
public sealed class TowerChallengeCountBuySettingData(ColumnReader row) : ChallengeCountBuySettingRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*tower.xlsx#挑戦回数購入に必要なコイン設定";

    string IMasterData.TableName => TableName;
}
