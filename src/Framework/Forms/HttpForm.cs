using System;
using System.Collections;
using System.Collections.Generic;
using R.Library;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.ui;

namespace zorva.framework.system.form;

/// <summary>Lies over the other forms while a thread of its own talks with a server. Then it leaves, and tells how that went.</summary>
public class HttpForm : ZvFormBase
{
	public const int FORMID_HTTP = 909;

	private static readonly string[] TEXTS = ["Transmission", "Transmission.", "Transmission..", "Transmission..."];

	private HttpMethod connectMethod_;
	private HttpMethod resultMethod_;
	private ResultData resultData_;

	/// <summary>Null before it was started, and once its result was told.</summary>
	private HttpWorker worker_;

	/// <param name="connectMethod">What the thread does; may be null.</param>
	/// <param name="resultMethod">Hears of the end on the main thread; may be null.</param>
	public HttpForm(HttpMethod connectMethod, HttpMethod resultMethod)
		: base(FORMID_HTTP, FormStyles.Dialog) =>
		(connectMethod_, resultMethod_) = (connectMethod, resultMethod);

	public delegate void HttpMethod(HttpForm form, ResultData data);

	/// <summary>Is the player told of a failure, and not <see cref="SetResultMethod"/>'s?</summary>
	public bool ProcessError { get; set; } = true;

	/// <summary>Draws what tells the player to wait.</summary>
	public static void DrawConnect(Graphics g)
	{
		const int STEP_FRAMES = 4;
		ZvGameView view = ZvGameView.GetInstance();
		(int x, int y) = (view.GetGameWidth() / 2, view.GetGameHeight() / 2);
		g.PushOrigin(0, 0, false);
		g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
		Zorvalib.DrawConnectingAnim(g, x, y, true);
		g.PopMatrix();
		g.PushFont(10);
		g.SetColor(Graphics.WHITE);
		string text = TEXTS[IApplication.TotalFrames / STEP_FRAMES % TEXTS.Length];
		g.DrawStringBold(text, x - g.StringWidth(TEXTS[0]) / 2 - 7, y - 42, Graphics.BLACK);
		g.PopFont();
		g.PopOrigin();
	}

	public void SetConnectMethod(HttpMethod method) => connectMethod_ = method;

	public void SetResultMethod(HttpMethod method) => resultMethod_ = method;

	public override bool Init()
	{
		base.Init();
		resultData_ = new ResultData();
		worker_ = new HttpWorker(() => connectMethod_?.Invoke(this, resultData_), resultData_);
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (worker_?.IsDone != true)
			return true;
		worker_ = null;
		Pop();
		if (!resultData_.Succeed && ProcessError)
			Dialog.Show(Dialog.DIALOG_ERROR, "ｴﾗｰ", resultData_.Error);
		else
			resultMethod_?.Invoke(this, resultData_);
		return true;
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		if (worker_ != null)
			DrawConnect(g);
	}

	public override string ToString() => nameof(HttpForm);

	/// <summary>How it went, and whatever the two methods have to tell one another.</summary>
	public class ResultData : IEnumerable<KeyValuePair<string, object>>
	{
		private readonly Dictionary<string, object> data_ = [];

		public bool Succeed { get; set; }

		/// <summary>Tells the player what went wrong.</summary>
		public string Error { get; set; }
		public Exception Exception { get; set; }

		public void Add(string key, object value) => data_[key] = value;

		/// <summary>Null for what isn't there.</summary>
		public object Get(string key) => data_.GetValueOrDefault(key);

		public bool HasKey(string key) => data_.ContainsKey(key);

		public IEnumerator<KeyValuePair<string, object>> GetEnumerator() => data_.GetEnumerator();

		IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
	}
}
