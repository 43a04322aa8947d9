/*
 * Query checks the input, then looks for the pair's fingerprint in the account's history, and only
 * an unknown pair goes to the identity service. Both a remembered match and a fresh confirmation
 * end in the same Accept step, which stores the certification before it tells the caller. The
 * answer arrives later through a callback, and isWait spans the time between.
 */
namespace Dusmere.Game;

using System;
using System.Linq;
using System.Net.Http;
using System.Security.Cryptography;
using System.Text;
using Dusmere.QellData;
using static Dusmere.Game.CertificationLanguageKey;

// Proves that a name and an identification number belong together. The account remembers each answer under a salted hash of
// the pair, and a verified player's age; name and number themselves are neither stored nor logged.
public sealed partial class CertificationManager
{
    /// <summary>
    /// In bytes; as hex text the salt has 32 characters.
    /// </summary>
    private const int SaltLength = 16;
    /// <summary>
    /// Part of what makes a fingerprint: with another number the stored ones no longer match, and
    /// known pairs are asked about again.
    /// </summary>
    private const int HashRounds = 20_000;

    /// <summary>
    /// True from sending a request until its answer, failed or not, has come in.
    /// </summary>
    private bool isWait;

    /// <summary>Verifies a pair and tells the player how it went. A second question is dropped while one is under way.</summary>
    public void Query(string name, string idCardNum, Action onVerified)
    {
        if (isWait)
        {
            return;
        }

        if (name.Length == 0 || idCardNum.Length == 0)
        {
            PopTip(TipNoInputIdCardOrName);
        }
        else if (IdCardNumber.CheckIdCardFormat(idCardNum) is not { } birth)
        {
            PopTip(TipIllegalIdCard);
        }
        else
        {
            // Made only after the format check, since the many hash rounds take time.
            string fingerprint = Fingerprint(name, idCardNum);
            switch (CheckHistoryResult(fingerprint))
            {
                case IdCardCheckHistoryResult.Match:
                    Accept();
                    break;
                // A remembered refusal is final for this exact pair and sends no new request.
                case IdCardCheckHistoryResult.NotMatch:
                    PopTip(TipNotMatch);
                    break;
                default:
                    AskService(name, idCardNum, fingerprint, Accept);
                    break;
            }

            // Runs at once for a remembered match, or later from the service's answer. The
            // certification is stored before onVerified, so the caller finds it in place.
            void Accept()
            {
                SaveCertification(fingerprint, birth);
                PopTip(TipCertificateSuccess);
                onVerified();
            }
        }
    }

    private static void PopTip(string tipKey)
    {
        EventCenter.instance.Raise(new UIEventShowTip(tipKey));
        Debug.Log("Certification log : " + LocalizationManager.Instance.GetString(tipKey));
    }

    /// <summary>"salt:hash". An account has one salt, so that a pair is hashed once however long its history is.</summary>
    private static string Fingerprint(string name, string idCardNum)
    {
        // Takes the salt from the first history entry that has a fingerprint, and makes a random
        // one only when there is none. A new salt for each call would make the history impossible
        // to search.
        string salt = Account.CertificationCheckHistory
            .Select(static earlier => earlier.Fingerprint)
            .FirstOrDefault(static text => !string.IsNullOrEmpty(text))?.Split(':')[0]
            ?? RandomNumberGenerator.GetHexString(2 * SaltLength);
        // The salt goes in as the bytes of its hex text, not decoded. The line break keeps number
        // and name apart, so that moving a character from one to the other changes the hash.
        byte[] hash = Rfc2898DeriveBytes.Pbkdf2(
            $"{idCardNum}\n{name}",
            Encoding.UTF8.GetBytes(salt),
            HashRounds,
            HashAlgorithmName.SHA256,
            SHA256.HashSizeInBytes);
        // 32 characters of salt, a colon and 64 of hash: 97 in all. Fingerprint reads the salt
        // back from before the colon.
        return $"{salt}:{Convert.ToHexString(hash)}";
    }

    private static IdCardCheckHistoryResult CheckHistoryResult(string fingerprint) =>
        Account.CertificationCheckHistory.Find(earlier => earlier.Fingerprint == fingerprint) switch
        {
            null => IdCardCheckHistoryResult.DontHave,
            { IsMatch: 1 } => IdCardCheckHistoryResult.Match,
            _ => IdCardCheckHistoryResult.NotMatch,
        };

    private static void SaveCertificationHistory(string fingerprint, bool isMatch)
    {
        Account.CertificationCheckHistory.Add(new IdCardCheckResult { Fingerprint = fingerprint, IsMatch = isMatch.ToInt() });
        AccountDataManager.Instance.SaveAccountData();
    }

    /// <summary>
    /// Picks the first service that is set up, the newer before the older. Each has its own request
    /// form and its own codes that count as a confirmation.
    /// </summary>
    private void AskService(string name, string idCardNum, string fingerprint, Action accept)
    {
        switch (ServiceSettings.Current)
        {
            case { IdentitySecretKey.Length: > 0, IdentityAddress: { } service }:
                Ask(IdentityRequests.QueryFromSever2(service, name, idCardNum), static body =>
                    IdentityRequests.ParaDataFromSever2(body) is 0 or -4 or -5);
                break;
            case { IdentitySecretKey.Length: > 0, OlderIdentityAddress: { } service }:
                Ask(IdentityRequests.QueryFromSever(service, name, idCardNum), static body =>
                    IdentityRequests.ParaDataFromSever(body) is 200 or 300 or 405);
                break;
            // With no service set up nothing is sent, so isWait stays false and nothing is
            // remembered.
            default:
                PopTip("UIADF");
                break;
        }

        void Ask(HttpRequestMessage request, Func<string, bool> confirms)
        {
            // Set before sending, because the answer is what clears it.
            isWait = true;
            WebRequests.Current.Send(request, answer =>
            {
                // Cleared before the answer is looked at, so that each outcome lets the next
                // question through.
                isWait = false;
                if (answer.Body is null)
                {
                    // Not remembered: the next attempt asks again.
                    Debug.LogError("The identity service failed: " + answer.Error);
                    PopTip("UIADF");
                    return;
                }

                bool isMatch = confirms(answer.Body);
                // A refusal is remembered as well, and both kinds are saved before the player is
                // told.
                SaveCertificationHistory(fingerprint, isMatch);
                if (isMatch)
                {
                    accept();
                }
                else
                {
                    PopTip(TipCertificateFail);
                }
            });
        }
    }

    private void SaveCertification(string fingerprint, DateOnly birth)
    {
        // Falls back to the device's date when Today() has none. The day is stored beside the age,
        // which was right on that day only.
        var today = Today() ?? DeviceClock.Today;
        Account.Certification = new IdCardCheckResult
        {
            Fingerprint = fingerprint,
            IsMatch = 1,
            Age = YearsBetween(birth, today),
            CheckedDay = today.DayNumber,
        };
        AccountDataManager.Instance.SaveAccountData();
        Init();
        // Raised last, because the shop's tip button responds by asking IsAdult and must see the
        // new state.
        EventCenter.instance.Raise(new CampsiteUIEventRefreshCertificationShopTipButton());
    }
}
